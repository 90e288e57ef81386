import { logUnhandled } from '@/core/log';
import type { ApiRequestAction } from '@/core/store';
import { useAppDispatch } from '@/state/hooks';

/** Starts a load whose outcome the screen reads from the store. */
export const useLoad = () => {
  const dispatch = useAppDispatch();
  return (request: ApiRequestAction) => {
    dispatch(request).catch(logUnhandled('Dashboard'));
  };
};
