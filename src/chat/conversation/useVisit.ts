import { useIsFocused } from '@react-navigation/native';
import { useEffect, useSyncExternalStore } from 'react';
import { appState } from '@/platform/app-state';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import type { ChatMessage } from '../chatMessage';
import { setChatVisited } from '../chatOperations';

const isAppInFront = () => appState.current !== 'background';

/** A visit lasts as long as the chat is in front: what comes meanwhile has been read. */
export const useVisit = (chatId: string, newest: ChatMessage | undefined) => {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const isFocused = useIsFocused();
  const isInFront = useSyncExternalStore(appState.listen, isAppInFront) && isFocused;
  const isNewsToRead = newest?.user._id !== userId;

  useEffect(() => {
    if (userId && isInFront && isNewsToRead) dispatch(setChatVisited(userId, chatId, newest));
  }, [dispatch, userId, chatId, isInFront, isNewsToRead, newest]);
};
