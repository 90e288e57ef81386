import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { apiRequest, countSignIns, deferredDispatch, serverRequests } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const createStore = () => {
  const workflowRunner = createSagaMiddleware();
  const store = configureStore({
    reducer: (state: null = null) => state,
    middleware: () => new Tuple(countSignIns, deferredDispatch, workflowRunner),
  });
  workflowRunner.run(serverRequests);
  return store;
};

it('repeats a request that got no answer, but never in the name of the next person', async () => {
  const call = jest.fn().mockRejectedValue(new Error('No connection'));
  const { dispatch } = createStore();
  dispatch(apiRequest([], call));
  await jest.advanceTimersByTimeAsync(1000);
  expect(call).toHaveBeenCalledTimes(2);
  dispatch({ type: 'LOGOUT' });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(call).toHaveBeenCalledTimes(2);
});
