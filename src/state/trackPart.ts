import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { RequestFamily } from '@/core/store';
import { trackRequest } from './trackRequest';

type Part = { loading: boolean; error: boolean };

type PartHooks<Tracked, Result, Extra extends object> = {
  requested?: (part: Tracked, action: ReturnType<RequestFamily<Result, Extra>['requested']>) => void;
  succeeded?: (part: Tracked, action: ReturnType<RequestFamily<Result, Extra>['succeeded']>) => void;
  failed?: (part: Tracked, action: ReturnType<RequestFamily<Result, Extra>['failed']>) => void;
};

/** Records a server request in the part of a slice that has the flags `loading` and `error` for it. */
export const trackPart = <State extends object, Result, Extra extends object, Tracked extends Part>(
  builder: ActionReducerMapBuilder<State>,
  request: RequestFamily<Result, Extra>,
  partOf: (state: Draft<State>) => Tracked,
  { requested, succeeded, failed }: PartHooks<Tracked, Result, Extra>,
) =>
  trackRequest(builder, request, {
    requested: (state, action) => {
      const part = partOf(state);
      part.loading = true;
      part.error = false;
      requested?.(part, action);
    },
    succeeded: (state, action) => {
      const part = partOf(state);
      part.loading = false;
      succeeded?.(part, action);
    },
    failed: (state, action) => {
      const part = partOf(state);
      part.loading = false;
      part.error = true;
      failed?.(part, action);
    },
  });
