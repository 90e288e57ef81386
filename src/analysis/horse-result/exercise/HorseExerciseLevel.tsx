import { mdiHelpCircle } from '@mdi/js';
import { useRef } from 'react';
import { PixelRatio, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { IconButton, Touchable } from '@/components/buttons';
import { FormattedText } from '@/components/cards';
import { FastCollapsible } from '@/components/collapsible';
import { AnimatedCollapsedArrow } from '@/components/collapsible/AnimatedCollapsedArrow';
import { space, text } from '@/components/design';
import { promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import type { HorseExerciseLevelRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { Video, type VideoHandle } from '@/platform/video';
import { HorseExerciseLegendOverlay } from './HorseExerciseLegendOverlay';

/** From the edge of the section, whose card has taken some of it already. */
const SIDE_INSET = 28;
const PADDING = SIDE_INSET - space.small;

const levelTitles = [
  { key: 'LEVEL_1', color: colors.softOrange },
  { key: 'LEVEL_2', color: '#2E42A5' },
  { key: 'LEVEL_3', color: '#FFA800' },
  { key: 'LEVEL_4', color: colors.richBlack },
] as const;

const renderLevelTitle = (level: number) => {
  const title = levelTitles[level];
  if (!title) return null;
  return (
    <FormattedText style={[text.body, { color: title.color }]} strongStyle={styles.strong}>
      {t(`Marnfeld.RESULT.HORSE.EXERCISE.${title.key}`)}
    </FormattedText>
  );
};

type Props = {
  level: number;
  data: HorseExerciseLevelRecord;
  isCollapsed: boolean;
  onCollapsedChange: () => void;
  width: number;
};

export const HorseExerciseLevel = ({ level, data, isCollapsed, onCollapsedChange, width }: Props) => (
  <>
    <Touchable onPress={onCollapsedChange} aria-expanded={!isCollapsed} style={styles.header}>
      {renderLevelTitle(level)}
      <AnimatedCollapsedArrow isCollapsed={isCollapsed} style={styles.arrow} />
    </Touchable>
    <FastCollapsible
      collapsed={isCollapsed}
      style={styles.content}
      renderContent={() => (
        <>
          <Text style={styles.paragraph}>{data.blurb}</Text>
          {data.video && <Clip video={data.video} available={width - 2 * SIDE_INSET} />}
          <Block label={t('Marnfeld.ANALYSIS_RESULTS_SCREEN.SUMMARY.EXERCISE.HOW_TITLE')} texts={data.how} />
          <Block label={t('Marnfeld.RESULT.HORSE.EXERCISE.TIPS')} texts={[data.tips]} />
          <Block label={t('Marnfeld.ANALYSIS_RESULTS_SCREEN.SUMMARY.EXERCISE.CAREFUL_TITLE')} texts={[data.caution]} />
        </>
      )}
    />
  </>
);

type ClipProps = { video: NonNullable<HorseExerciseLevelRecord['video']>; available: number };

const Clip = ({ video, available }: ClipProps) => {
  const player = useRef<VideoHandle>(null);
  const once = useOneAtATime('HorseExerciseSection');
  const aspect = video.width / video.height;
  const width = PixelRatio.roundToNearestPixel(Math.min(0.8 * available, 0.6 * useWindowDimensions().height * aspect));
  return (
    <View style={styles.clipRow}>
      <Pressable
        onPress={() => player.current?.seek(0)}
        accessibilityRole="button"
        aria-label={t('Marnfeld.RESULT.HORSE.EXERCISE.REPLAY')}
      >
        {/* On the video itself Android leaves it out, and the player would keep the touch. */}
        <View style={styles.clip}>
          <Video ref={player} source={video.url} muted style={{ width, height: width / aspect }} />
        </View>
      </Pressable>
      <IconButton
        path={mdiHelpCircle}
        size={18}
        color={colors.slateGray}
        accessibilityLabel={t('Marnfeld.RESULT.HORSE.EXERCISE.LEGEND')}
        onPress={() => once(() => promiseDialog(HorseExerciseLegendOverlay))}
        style={styles.help}
      />
    </View>
  );
};

const Block = ({ label, texts }: { label: string; texts: string[] }) => (
  <View style={styles.block}>
    <Text style={styles.label}>{label}</Text>
    {texts
      .map((paragraph, place) => ({ paragraph, place }))
      .map(({ paragraph, place }) => (
        <Text key={place} style={styles.paragraph}>
          {paragraph}
        </Text>
      ))}
  </View>
);

const styles = StyleSheet.create({
  header: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: PADDING },
  strong: { fontFamily: font.BOLD, fontSize: font.large },
  arrow: { marginLeft: 'auto' },
  content: { gap: space.large, paddingHorizontal: PADDING, paddingBottom: space.xLarge },
  paragraph: { ...text.body, color: colors.velor.bodyText },
  clipRow: { alignItems: 'center' },
  clip: { pointerEvents: 'none' },
  help: { position: 'absolute', top: -space.small, right: -space.medium },
  block: { gap: space.small },
  label: { ...text.body, fontFamily: font.BOLD },
});
