import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import type { YearlySummaryData } from '@/core/api';
import { createSerialExecutor } from '@/core/events';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { GenericSlide } from '../kit/GenericSlide';
import { MovableView, useMoveElement } from '../kit/MoveElementProvider';
import { animateTo, between, MOVE_MILLISECONDS, useEntrance } from '../kit/motion';
import { NeonText } from '../kit/NeonText';
import { CreateAnalysisButton } from './CreateAnalysisButton';
import { StatsNumber } from './StatsNumber';
import { velorHeadIcon } from './VelorSlideIcon';

type Counts = YearlySummaryData['analyses'];

const STEPS = [
  { from: 'uploaded-big', to: 'uploaded-mini', next: 'live-big' },
  { from: 'live-big', to: 'live-mini', next: 'paid-big' },
  { from: 'paid-big', to: 'paid-mini', next: 'continue-block' },
];

const figuresOf = ({ uploadsCount, liveCount, paidCount }: Counts) => {
  const figure = (
    id: string,
    upper: 'UPLOADED' | 'LIVE' | 'PAID',
    count: number,
    lower: 'UPLOADED_VIDEOS' | 'LIVE_ANALYSES' | 'PAID_RESULTS',
    shineColor: string,
  ) => ({
    id,
    upperText: t(`YearlySummary.VELOR_STATS.${upper}`),
    count,
    lowerText: t(`YearlySummary.VELOR_STATS.${lower}`, { count }),
    shineColor,
  });
  return [
    figure('uploaded', 'UPLOADED', uploadsCount, 'UPLOADED_VIDEOS', colors.brightPurple),
    figure('live', 'LIVE', liveCount, 'LIVE_ANALYSES', colors.warmYellow),
    figure('paid', 'PAID', paidCount, 'PAID_RESULTS', colors.softOrange),
  ];
};

export const VelorStatsSlide = ({ onNextSlide, ...counts }: Counts & { onNextSlide(): void }) => {
  const { landed, press } = useSteps(onNextSlide);
  const translateY = between(useEntrance(), 200, 0);
  const figures = figuresOf(counts);
  const isAtEnd = landed === STEPS.length;
  return (
    <GenericSlide onNextPress={press}>
      {velorHeadIcon}
      <Animated.View style={[styles.block, { transform: [{ translateY }] }]}>
        <View style={styles.row}>
          {figures.map(({ id, ...figure }, position) => (
            <MovableView key={id} id={`${id}-mini`} aria-hidden={position >= landed}>
              <StatsNumber {...figure} />
            </MovableView>
          ))}
        </View>
        <View style={styles.stage}>
          {figures.map(({ id, ...figure }, position) => (
            <MovableView key={id} id={`${id}-big`} aria-hidden={position !== landed} style={styles.onStage}>
              <StatsNumber {...figure} isBig />
            </MovableView>
          ))}
          <MovableView id="continue-block" aria-hidden={!isAtEnd} style={styles.onStage}>
            {counts.paidCount === 0 ? <TryAnalytics isShown={isAtEnd} /> : <ContinueBlock />}
          </MovableView>
        </View>
      </Animated.View>
    </GenericSlide>
  );
};

/** Each press plays one step, after those before it. */
const useSteps = (onNextSlide: () => void) => {
  const { moveElement, opacities } = useMoveElement();
  const [inTurn] = useState(createSerialExecutor);
  const [landed, setLanded] = useState(0);
  const begun = useRef(0);
  const isMounted = useIsMounted();

  const fadeIn = (id: string, duration: number) => {
    const opacity = opacities[id];
    if (opacity) animateTo(opacity, 1, duration).start();
  };
  const showFirst = useEffectEvent(() => fadeIn('uploaded-big', MOVE_MILLISECONDS));
  useEffect(() => showFirst(), []);

  const play = async () => {
    if (!isMounted()) return;
    const step = STEPS[begun.current++];
    // Every further press asks again, since the story ignores one that follows another too soon. What it gives is not
    // returned: the next press would wait until the next photo stands, and then cut it short.
    if (!step) {
      onNextSlide();
      return;
    }
    await moveElement(step.from, step.to).catch(logUnhandled('YearlySummary'));
    setLanded(begun.current);
    fadeIn(step.next, 200);
  };

  return { landed, press: () => inTurn(play).catch(logUnhandled('YearlySummary')) };
};

const TryAnalytics = ({ isShown }: { isShown: boolean }) => (
  <View style={styles.offer}>
    <Text style={styles.note}>{t('YearlySummary.VELOR_STATS.TRY_ANALYTICS')}</Text>
    <CreateAnalysisButton disabled={!isShown} />
  </View>
);

const ContinueBlock = () => (
  <>
    <NeonText>{t('YearlySummary.VELOR_STATS.AWESOME')}</NeonText>
    <Text style={styles.note}>{t('YearlySummary.VELOR_STATS.CONTINUE')}</Text>
  </>
);

const styles = StyleSheet.create({
  block: { flex: 1, justifyContent: 'center', marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginHorizontal: 20 },
  stage: { flexShrink: 1, height: 300, alignItems: 'center', justifyContent: 'center' },
  onStage: { position: 'absolute' },
  offer: { alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  note: {
    marginTop: 15,
    fontFamily: font.BOLD,
    fontSize: font.small,
    color: colors.velor.bodyText,
    textAlign: 'center',
  },
});
