import { Image, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius } from '@/components/design';
import { FocusAwareStatusBar } from '@/components/header';
import { arrowIcon } from '@/components/icons';
import { t } from '@/core/i18n';
import { isAndroid } from '@/core/settings/platform';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { Video, type VideoProps } from '@/platform/video';

type Props = { uri: string; paused?: boolean; onError?: VideoProps['onError']; onBack(): void };

export const VideoPlayer = ({ uri, paused, onError, onBack }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <FocusAwareStatusBar barStyle="light-content" backgroundColor={colors.black} />
      <Video
        source={uri}
        controls
        paused={paused}
        playsInBackground={!isAndroid}
        onError={onError}
        style={styles.video}
      />
      <Touchable
        accessibilityLabel={t('General.GO_BACK')}
        onPress={onBack}
        style={[styles.back, { top: isAndroid ? Math.max(25, top) : '7%' }]}
      >
        <View style={styles.arrowGround}>
          <Image source={arrowIcon} tintColor={colors.white} style={styles.arrow} />
        </View>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  video: { flex: 1 },
  back: { position: 'absolute', left: 0, width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  // The arrow may lie over a bright picture.
  arrowGround: { padding: 7, borderRadius: radius.pill, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  arrow: { width: 22, height: 22 },
});
