import { failureStatus } from '@/core/api';
import { logUnhandled } from '@/core/log';
import type { ApiRequestAction } from '@/core/store';
import { useAppDispatch } from '@/state/hooks';

/** Starts a load whose outcome the screen reads from the store. A 404 is how the server says "no sessions". */
export const useLoad = () => {
  const dispatch = useAppDispatch();
  return (request: ApiRequestAction) => {
    dispatch(request).catch((error: unknown) => {
      if (failureStatus(error) !== 404) logUnhandled('Dashboard')(error);
    });
  };
};
