import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useCloseScreen, useOneAtATime, usePortraitOrientation } from '@/components/hooks';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { sleep } from '@/core/events';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { ClipArea } from '@/platform/clip-area';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { getSummaryYear } from './getSummaryYear';
import { GhostlyTransitionHost } from './kit/GhostlyTransitionHost';
import { MoveElementProvider } from './kit/MoveElementProvider';
import { storyOf } from './storyOf';
import { useYearlySummary } from './useYearlySummary';

/** Until then a press, or a transition that ends, would pass over the slide. */
const SLIDE_APPEARS_MILLIS = 300;

/** A keyboard can still press the button of the slide that was left. */
const stay = () => undefined;

export default function YearlySummary({ route }: Pick<ScreenProps<'YearlySummary'>, 'route'>) {
  usePortraitOrientation();
  const [year] = useState(() => Number(route.params?.year) || getSummaryYear());
  const story = storyOf(year, useYearlySummary(year));
  const [current, setCurrent] = useState(0);
  const alone = useOneAtATime('YearlySummary');
  const onNextSlide = () =>
    alone(() => {
      setCurrent((position) => position + 1);
      return sleep(SLIDE_APPEARS_MILLIS);
    });

  return (
    <GhostlyTransitionHost style={styles.screen}>
      <MoveElementProvider>
        {[current - 1, current].map((position) => {
          const slide = story[position];
          const isLeft = position !== current;
          return (
            slide && (
              <ClipArea
                key={position}
                aria-hidden={isLeft && current < story.length}
                pointerEvents={isLeft ? 'none' : 'auto'}
                style={StyleSheet.absoluteFill}
              >
                {slide(isLeft ? stay : onNextSlide)}
              </ClipArea>
            )
          );
        })}
      </MoveElementProvider>
      <CloseButton />
    </GhostlyTransitionHost>
  );
}

const CloseButton = () => {
  const { top, left } = useSafeAreaInsets();
  return (
    <Touchable
      accessibilityLabel={t('General.CLOSE')}
      hitSlop={6}
      onPress={useCloseScreen()}
      style={[styles.close, { top: top + 32, left: left + 32 }]}
    >
      <ColorfulSvg.Cross style={styles.cross} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  close: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: '#0606065F',
  },
  cross: { width: 22, height: 22, color: colors.white },
});
