import { mdiArrowRight } from '@mdi/js';
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalysisFigure } from '@/analysis/AnalysisFigure';
import { getVideoSourceText } from '@/analysis/riderMetrics';
import { Touchable } from '@/components/buttons';
import { radius, shadow, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { BlurhashFastImage } from '@/components/images';
import { LabelText } from '@/components/inputs';
import { AnalysisStatus, type EventAnalysis } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';

const PREVIEW_SIZE = 60;

/** One that is still being analysed shows how far it has come in the list of analyses. */
const open = ({ id, status }: EventAnalysis) =>
  status === AnalysisStatus.PAID
    ? NavigationShortcuts.marnfeld.analysisResult(id, { toDiary: true })
    : NavigationShortcuts.marnfeld.myAnalytics();

export const HorseEventAnalyses = memo(({ analyses }: { analyses: EventAnalysis[] }) => (
  <View style={styles.section}>
    <LabelText text={t('TrainingDiary.EVENT_ANALYSES.TITLE')} />
    {analyses.map((analysis) => (
      <HorseEventAnalysesItem key={analysis.id} analysis={analysis} onPress={() => open(analysis)} />
    ))}
  </View>
));

const HorseEventAnalysesItem = ({ analysis, onPress }: { analysis: EventAnalysis; onPress(): void }) => {
  const userId = useAppSelector(getUserId);
  const mayOpen = analysis.user.id === userId || analysis.sharedWithUser?.id === userId;
  return (
    <Touchable disabled={!mayOpen} onPress={onPress} style={styles.row}>
      <Preview analysis={analysis} />
      <View style={styles.texts}>
        <Text style={styles.name}>{analysis.name}</Text>
        <Text style={text.caption}>{describe(analysis)}</Text>
      </View>
      {mayOpen && <Icon path={mdiArrowRight} size={20} color={colors.slateGray} />}
    </Touchable>
  );
};

const describe = ({ video, videoSource }: EventAnalysis) => {
  const source = getVideoSourceText(videoSource);
  if (!video) return source;
  const duration = dayjs.utc(video.durationMillis).format('mm:ss');
  return `${t('Marnfeld.LIST.UNPAID_ANALYSIS.DURATION_TEMPLATE', { duration })} | ${source}`;
};

const Preview = ({ analysis }: { analysis: EventAnalysis }) => {
  const { status, video } = analysis;
  if (status === AnalysisStatus.PAID) return <AnalysisFigure analysis={analysis} size={PREVIEW_SIZE} />;
  if (!video?.posterUrl) return <View style={styles.poster} />;
  return <BlurhashFastImage source={{ uri: video.posterUrl }} blurhash={video.blurhash} style={styles.poster} />;
};

const styles = StyleSheet.create({
  section: { gap: space.small },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    padding: space.medium,
    borderRadius: radius.card,
    backgroundColor: colors.white,
    ...shadow.card,
  },
  texts: { flex: 1, gap: 2 },
  name: { ...text.body, fontFamily: font.BOLD },
  poster: {
    width: PREVIEW_SIZE,
    height: PREVIEW_SIZE,
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.lightBlueGray,
  },
});
