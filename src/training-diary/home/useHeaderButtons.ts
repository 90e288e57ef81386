import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Horse } from '@/core/api';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { HorseNavigation } from '../HorseNavigation';
import { HeaderCreateButtonPressedEmitter, HeaderEditButtonPressedEmitter } from '../TrainingDiaryHomeHeader';
import type { HorseSelection } from './horses/horseSelection';

const EDIT_BUTTON_OFFSET = 30;
const CREATE_BUTTON_OFFSET = 85;

type Screen = ScreenProps<'TrainingDiaryHome'>;

/** The header offers to edit and to add a horse once the horses have scrolled away. Gives the list's `onScroll`. */
export const useHeaderButtons = ({ horse, mayUpdateHorse }: HorseSelection, openHorse: (horse: Horse) => void) => {
  const navigation = useNavigation<Screen['navigation']>();
  const { params } = useRoute<Screen['route']>();
  const mayAddHorse = !useAppSelector(isTrainer);
  const [isPastEditOffset, setPastEditOffset] = useState(false);
  const [isPastCreateOffset, setPastCreateOffset] = useState(false);

  const showHeaderEditButton = mayUpdateHorse && isPastEditOffset;
  const showHeaderCreateButton = mayAddHorse && isPastCreateOffset;
  // Whoever opens the diary by name replaces its parameters, these two among them.
  const isWritten =
    showHeaderEditButton === Boolean(params?.showHeaderEditButton) &&
    showHeaderCreateButton === Boolean(params?.showHeaderCreateButton);
  useEffect(() => {
    if (!isWritten) navigation.setParams({ showHeaderEditButton, showHeaderCreateButton });
  }, [navigation, isWritten, showHeaderEditButton, showHeaderCreateButton]);

  const editHorse = useEffectEvent(() => horse && openHorse(horse));
  useEffect(() => HeaderEditButtonPressedEmitter.addListener(() => editHorse()), []);
  useEffect(() => HeaderCreateButtonPressedEmitter.addListener(() => HorseNavigation.goToCreateHorseScreen()), []);

  return ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setPastEditOffset(contentOffset.y >= EDIT_BUTTON_OFFSET);
    setPastCreateOffset(contentOffset.y >= CREATE_BUTTON_OFFSET);
  };
};
