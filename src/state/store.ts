import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { deferredDispatch } from '@/core/store';
import { saveStore } from './getStore';
import { rootReducer } from './rootReducer';
import type { AppStore } from './types';
import { workflows } from './workflows';

export const createStore = (): AppStore => {
  const workflowRunner = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    middleware: (functionActions) =>
      functionActions({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false }).concat(
        deferredDispatch,
        workflowRunner,
      ),
    devTools: false,
  });
  for (const workflow of workflows) workflowRunner.run(workflow);
  saveStore(store);
  return store;
};

export const store = createStore();
