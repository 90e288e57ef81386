import { getTrainerById } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { createLogger } from '@/core/log';
import { getStore } from '@/state/getStore';
import { getUserId, isRider } from '@/state/profile';
import { NavigationService } from '../NavigationService';
import { NavigationShortcuts } from '../shortcuts';
import { type DeepLinkMatch, textParam } from './deepLink';

const logger = createLogger('handleProfileDeepLink');

const viewTrainer = async (trainerId: string, shouldBook: boolean) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const isOnSameScreen = NavigationService.rememberScreen();
  try {
    const trainer = await getTrainerById(trainerId);
    if (!isSamePerson() || !isOnSameScreen()) return;
    NavigationShortcuts.common.viewTrainer(trainer);
    if (shouldBook) NavigationService.navigate('Book', { trainer });
  } catch (e) {
    logger.error('Unexpected error while loading trainer', { e });
  }
};

export const handleProfileDeepLink = async ({ params }: DeepLinkMatch) => {
  const trainerId = textParam(params, 'trainerId');
  const state = getStore().getState();
  if (!trainerId || trainerId === getUserId(state)) NavigationShortcuts.common.profile();
  else await viewTrainer(trainerId, isRider(state) && textParam(params, 'book') === 'true');
};
