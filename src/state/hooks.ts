import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { WriteKeys } from '@/core/api/idempotency';
import type { AppAction } from '@/core/store';
import type { AppDispatch, AppState } from './types';

const keepingKeys = (dispatch: AppDispatch) => {
  const keys = new WriteKeys();
  return ((action: AppAction) => keys.during(() => dispatch(action))) as AppDispatch;
};

/**
 * Whatever the component sends again by hand, since no clear answer came, the server carries out once. A call of the
 * API that no action makes goes this way too: `dispatch(() => postSomething(body))`.
 */
export const useAppDispatch = () => {
  const dispatch: AppDispatch = useDispatch();
  const [sendFromHere] = useState(() => keepingKeys(dispatch));
  return sendFromHere;
};

export const useAppSelector = useSelector.withTypes<AppState>();
