import { logUnhandled } from '@/core/log';
import { useAppDispatch } from '@/state/hooks';
import { loadMissingLists } from '@/state/session';
import { useFocusBlur } from './useFocusBlur';

/** For a form in which people choose a country, a district or a skill: the server may have failed the start's lists. */
export const useMissingLists = () => {
  const dispatch = useAppDispatch();
  useFocusBlur(() => {
    dispatch(loadMissingLists()).catch(logUnhandled('MissingLists'));
  });
};
