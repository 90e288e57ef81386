import { StyleSheet, Text } from 'react-native';
import { space } from '@/components/design';
import { mailImage } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage, type CachedImageProps } from '@/platform/cached-image';
import { OkDialog } from './OkDialog';

type Props = {
  title?: string;
  message?: string;
  image?: CachedImageProps['source'];
  onClose?: () => void;
};

export const PopupMessage = ({ title, message, image = mailImage, onClose }: Props) => (
  <OkDialog onOk={onClose} style={styles.box}>
    <CachedImage source={image} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" style={styles.title}>
      {title || t('General.YOUR_MESSAGE_SENT')}
    </Text>
    {message ? <Text style={styles.message}>{message}</Text> : null}
  </OkDialog>
);

const centred = { alignSelf: 'center', width: '90%', textAlign: 'center' } as const;

const styles = StyleSheet.create({
  box: { paddingTop: 20 },
  picture: { alignSelf: 'center', width: 120, height: 120 },
  title: {
    ...centred,
    marginTop: space.xLarge,
    fontFamily: font.BOLD,
    fontSize: font.semiXLarge,
    lineHeight: 24,
    color: colors.richBlack,
  },
  message: {
    ...centred,
    marginTop: space.small,
    fontFamily: font.REGULAR,
    fontSize: font.small,
    lineHeight: 20,
    color: colors.slateGray,
  },
});
