import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import type { RequestFamily } from '@/core/store';

type FieldsOf<State, Kind> = { [Field in keyof State]-?: Kind extends State[Field] ? Field : never }[keyof State];

type Tracking<State extends object, Result, Extra extends object> = {
  /** The flag that is true while the request runs. */
  loading?: FieldsOf<State, boolean>;
  requested?: (state: Draft<State>, action: ReturnType<RequestFamily<Result, Extra>['requested']>) => void;
  succeeded?: (state: Draft<State>, action: ReturnType<RequestFamily<Result, Extra>['succeeded']>) => void;
  failed?: (state: Draft<State>, action: ReturnType<RequestFamily<Result, Extra>['failed']>) => void;
};

/** Records a server request in a slice: its loading flag, and what the slice keeps at each of its three actions. */
export const trackRequest = <State extends object, Result, Extra extends object>(
  builder: ActionReducerMapBuilder<State>,
  request: RequestFamily<Result, Extra>,
  { loading, requested, succeeded, failed }: Tracking<State, Result, Extra>,
) => {
  const setLoading = (state: Draft<State>, isLoading: boolean) => {
    if (loading !== undefined) Object.assign(state, { [loading]: isLoading });
  };
  builder
    .addCase(request.requested, (state, action) => {
      setLoading(state, true);
      requested?.(state, action);
    })
    .addCase(request.succeeded, (state, action) => {
      setLoading(state, false);
      succeeded?.(state, action);
    })
    .addCase(request.failed, (state, action) => {
      setLoading(state, false);
      failed?.(state, action);
    });
};
