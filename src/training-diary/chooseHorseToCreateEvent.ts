import { promiseDialog } from '@/components/dialogs';
import type { Horse } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { NavigationService } from '@/navigator/NavigationService';
import { HorseNavigation } from './HorseNavigation';
import { HorsePickerActionSheet } from './sheets/HorsePickerActionSheet';

const { ResultType } = HorsePickerActionSheet;

const mayCreateEvents = ({ allowedActions }: Horse) => allowedActions.createEvents;

/** Nothing when no horse was chosen; who has none to choose from is taken to the form for a new one. */
export const chooseHorseToCreateEvent = async ({
  autoSelectIfOneHorse = false,
  isOffered = mayCreateEvents,
} = {}): Promise<Horse | undefined> => {
  const isSamePerson = TokenStore.rememberSignIn();
  const isOnSameScreen = NavigationService.rememberScreen();
  const horses = (await HorseNavigation.getOrLoadMyHorses()).filter(isOffered);
  if (!isSamePerson() || !isOnSameScreen()) return undefined;
  if (autoSelectIfOneHorse && horses.length === 1) return horses[0];

  const choice = horses.length > 0 ? await promiseDialog(HorsePickerActionSheet, { horses }) : undefined;
  if (choice?.type === ResultType.EXISTING_HORSE) return choice.horse;
  if (horses.length === 0 || choice?.type === ResultType.CREATE_HORSE) HorseNavigation.goToCreateHorseScreen();
  return undefined;
};
