import { mdiMovieOpenOutline } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, shadow, space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { closeVideoDownloadToast, getCurrentToast } from '@/state/feed';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Stays until it is closed or replaced. */
export const VideoDownloadToast = () => {
  const dispatch = useAppDispatch();
  const toast = useAppSelector(getCurrentToast);
  if (!toast) return null;
  return (
    <View accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.toast}>
      <Icon path={mdiMovieOpenOutline} size={36} color={colors.white} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {toast.titleText}
        </Text>
        <Text style={styles.body}>{toast.bodyText}</Text>
      </View>
      <Touchable
        accessibilityLabel={t('General.CLOSE')}
        hitSlop={8}
        onPress={() => dispatch(closeVideoDownloadToast())}
        style={styles.close}
      >
        <ColorfulSvg.Cross fill={colors.white} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    right: 10,
    bottom: 32,
    left: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: '#037D6A',
    ...shadow.floating,
  },
  texts: { flex: 1 },
  title: { ...text.subtitle, color: colors.white },
  body: { ...text.label, color: colors.white },
  close: { alignSelf: 'flex-start' },
});
