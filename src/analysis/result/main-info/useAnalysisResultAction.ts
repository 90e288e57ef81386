import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { ScreenProps } from '@/navigator/routeParams';
import type { AnalysisResultAction } from '../../routeParams';

type Screen = ScreenProps<'AnalysisResult'>;

/** Runs the handler once for each arrival at the screen that asks for this action. */
export const useAnalysisResultAction = (action: AnalysisResultAction, handler: () => void) => {
  const navigation = useNavigation<Screen['navigation']>();
  const isAskedFor = useRoute<Screen['route']>().params.initialAction === action;
  // Whoever went elsewhere while the analysis loaded gets no overlay there.
  const isFocused = useIsFocused();
  const run = useEffectEvent(() => {
    navigation.setParams({ initialAction: null });
    handler();
  });
  useEffect(() => {
    if (isAskedFor && isFocused) run();
  }, [isAskedFor, isFocused]);
};
