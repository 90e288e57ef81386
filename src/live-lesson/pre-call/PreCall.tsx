import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space } from '@/components/design';
import { FocusAwareStatusBar } from '@/components/header';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { Publisher, Subscriber } from '@/platform/live-video';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useAppSelector } from '@/state/hooks';
import { TEST_STREAM } from '../quality/testStream';
import { BackArrow } from '../session/BackArrow';
import { LiveSession } from '../session/LiveSession';
import { CheckRows } from './CheckRows';
import type { Measuring } from './measuring';
import { usePreCall } from './usePreCall';

export default function PreCall({ navigation, route }: ScreenProps<'PreCall'>) {
  const { activity } = route.params;
  const { session, access, measuring, tryAgain } = usePreCall(activity);
  const { bottom } = useSafeAreaInsets();

  const join = () => navigation.isFocused() && navigation.replace('TrainingPublish', { activity });
  const again = { text: t('General.TRY_AGAIN'), onPress: tryAgain };
  const action = {
    connecting: { text: t('Training.CONNECTING_TO_SESSION'), disabled: true },
    connected: { text: t('Training.JOIN_SESSION'), onPress: join },
    reconnecting: again,
    disconnected: again,
  }[session.status];

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={styles.picture}>
        {access && (
          <LiveSession session={session} {...access} style={styles.filling}>
            <OwnPicture measuring={measuring} />
            <Subscriber subscribeToSelf eventHandlers={measuring.subscriberHandlers} />
          </LiveSession>
        )}
      </View>
      <BackArrow />
      <View style={[styles.controls, { paddingBottom: bottom + space.large }]}>
        <CheckRows measuring={measuring} />
        <Btn {...action} />
      </View>
    </View>
  );
}

const OwnPicture = ({ measuring }: { measuring: Measuring }) => {
  const cameraPosition = useAppSelector((state) => state.training.cameraPosition);
  const publishAudio = useAppSelector((state) => state.training.publishAudio);
  return (
    <Publisher
      properties={{ ...TEST_STREAM, name: 'pre-call', cameraPosition, publishAudio }}
      eventHandlers={measuring.publisherHandlers}
      style={styles.filling}
    />
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  picture: { flex: 1, backgroundColor: colors.richBlack },
  filling: { flex: 1 },
  controls: { gap: space.medium, paddingTop: space.medium, paddingHorizontal: space.large },
});
