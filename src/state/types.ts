import type { Store } from '@reduxjs/toolkit';
import type { ApiRequestAction, AppAction } from '@/core/store';
import type { rootReducer } from './rootReducer';

export type AppState = ReturnType<typeof rootReducer>;

/** An action whose workflow settles the promise that dispatch returns. */
export type DeferredAction<Result> = AppAction & { isDeferred: true; result?: Result };

export type AppDispatch = {
  <Result>(request: ApiRequestAction<Result>): Promise<Result>;
  <Result>(action: DeferredAction<Result>): Promise<Result>;
  <Result>(step: (dispatch: AppDispatch, getState: () => AppState) => Result): Result;
  <Action extends AppAction>(action: Action): Action;
};

export type AppStore = Omit<Store<AppState>, 'dispatch'> & { dispatch: AppDispatch };
