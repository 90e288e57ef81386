import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { CancelDialog } from '@/components/dialogs/CancelDialog';
import { Dialog } from '@/components/dialogs/Dialog';
import type { ActivityRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { logTrace } from '@/core/log';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { CachedImage } from '@/platform/cached-image';
import { audioImage, videoImage } from '../activityImages';

const MODES = [
  {
    route: 'TrainingConnect',
    picture: audioImage,
    title: 'Activity.AUDIO_ONLY',
    advice: 'Activity.RIDER_WITH_FILMER',
    trace: 'Audio only choosed',
  },
  {
    route: 'PreCall',
    picture: videoImage,
    title: 'Activity.VIDEO_AND_AUDIO',
    advice: 'Activity.FILMER_OR_ALONE_RIDER',
    trace: 'Video & audio choosed',
  },
] as const;

export const TrainingMode = ({ activity, hideDialog }: { activity: ActivityRecord; hideDialog(): void }) => {
  const choose = ({ route, trace }: (typeof MODES)[number]) => {
    logTrace('TrainingMode', trace, { activityId: activity.id });
    hideDialog();
    NavigationService.navigate(route, { activity });
  };
  return (
    <CancelDialog onCancel={hideDialog}>
      <Dialog.Title text={t('Activity.SELECT_MODE')} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.modes}>
        {MODES.map((mode) => (
          <Touchable key={mode.route} onPress={() => choose(mode)} style={styles.mode}>
            <CachedImage source={mode.picture} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={text.subtitle}>{t(mode.title)}</Text>
              <Text style={text.label}>{t(mode.advice)}</Text>
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </CancelDialog>
  );
};

const styles = StyleSheet.create({
  modes: { gap: space.medium, paddingTop: space.large },
  mode: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.large,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.bgGreen,
  },
  picture: { width: 56, height: 56 },
  texts: { flex: 1, gap: space.xSmall },
});
