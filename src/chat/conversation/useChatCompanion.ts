import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { type ChatCompanion, getChatCompanionUser } from '@/core/api';
import { logError } from '@/core/log';
import { useAppSelector } from '@/state/hooks';
import { getChatCompanion } from '@/state/inbox';

/** The inbox knows the other person, unless nobody has written yet. */
export const useChatCompanion = (chatId: string) => {
  const listed = useAppSelector(getChatCompanion(chatId));
  const [fetched, setFetched] = useState<ChatCompanion>();

  const fetchCompanion = useCallback(() => {
    getChatCompanionUser(chatId)
      .then(({ companion }) => setFetched(companion))
      .catch(() => logError('useChatCompanion', 'Failed to fetch new companion', { chatId }));
  }, [chatId]);

  const fetchUnlisted = useEffectEvent(() => {
    if (!listed) fetchCompanion();
  });
  useEffect(() => fetchUnlisted(), []);

  return { companion: listed ?? fetched, fetchCompanion };
};
