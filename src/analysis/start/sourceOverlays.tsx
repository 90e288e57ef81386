import { mdiCellphone, mdiTrayArrowUp } from '@mdi/js';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { space } from '@/components/design';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { AnalyticsOverlayHeader, BackCircleArrowButton } from '@/components/marnfeld';
import { VideoSource } from '@/core/api';
import { t } from '@/core/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { HorseFilmingTip } from '../tips/HorseFilmingTip';
import { AnswerButton, FreeSpace, LeaveForTips, Question, StartSheet } from './StartSheet';

type Props = { onResolve(source: VideoSource | null): void };

export const SelectVideoSourceOverlay = ({ onResolve }: Props) => {
  const { height } = useWindowDimensions();
  const leave = () => onResolve(null);
  return (
    <ActionSheet onCancel={leave}>
      <View style={[styles.body, { minHeight: height * 0.7 }]}>
        <AnalyticsOverlayHeader showTovanikIcon style={styles.header} />
        <FreeSpace />
        <Question title={t('Marnfeld.SELECT_VIDEO_SOURCE.TITLE')} message={t('Marnfeld.SELECT_VIDEO_SOURCE.MESSAGE')} />
        <SourceButtons onResolve={onResolve} />
        <LeaveForTips onLeave={leave} />
        <BackCircleArrowButton onPress={leave} />
        <FreeSpace />
      </View>
    </ActionSheet>
  );
};

export const SelectHorseVideoSourceOverlay = ({ onResolve }: Props) => {
  const { width } = useWindowDimensions();
  const { left } = useSafeAreaInsets();
  const leave = () => onResolve(null);
  return (
    <StartSheet onCancel={leave}>
      <FreeSpace />
      <HorseFilmingTip pictureSize={width - 2 * (40 + left)} />
      <SourceButtons onResolve={onResolve} />
      <FreeSpace />
      <BackCircleArrowButton onPress={leave} />
    </StartSheet>
  );
};

const SourceButtons = ({ onResolve }: Props) => (
  <>
    <AnswerButton
      faIcon={mdiCellphone}
      text={t('Marnfeld.SELECT_VIDEO_SOURCE.CAMERA')}
      onPress={() => onResolve(VideoSource.LIVE_TRACKING)}
    />
    <AnswerButton
      faIcon={mdiTrayArrowUp}
      text={t('Marnfeld.SELECT_VIDEO_SOURCE.VIDEO')}
      onPress={() => onResolve(VideoSource.VIDEO_UPLOAD)}
    />
  </>
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: space.small },
  // Beside the sheet's cross.
  header: { height: 50, marginRight: space.xLarge },
});
