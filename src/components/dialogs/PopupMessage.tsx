import { StyleSheet, Text } from 'react-native';
import { mailImage } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { styles as theme } from '@/core/theme';
import { CachedImage, type CachedImageProps } from '@/platform/cached-image';
import { OkDialog } from './OkDialog';

const { colors, font } = theme;

export type PopupMessageProps = {
  title?: string;
  message?: string;
  image?: CachedImageProps['source'];
  onClose?: () => void;
};

export const PopupMessage = ({ title, message, image = mailImage, onClose }: PopupMessageProps) => (
  <OkDialog onOk={onClose} style={styles.box}>
    <CachedImage source={image} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" style={styles.title}>
      {title || t('General.YOUR_MESSAGE_SENT')}
    </Text>
    {message ? <Text style={styles.message}>{message}</Text> : null}
  </OkDialog>
);

const styles = StyleSheet.create({
  box: { paddingTop: 20 },
  picture: { alignSelf: 'center', width: 120, height: 120 },
  title: {
    marginTop: 24,
    fontFamily: font.BOLD,
    fontSize: 18,
    lineHeight: 24,
    color: colors.richBlack,
    textAlign: 'center',
  },
  message: {
    marginTop: 8,
    fontFamily: font.REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
