import { StyleSheet, Text } from 'react-native';
import { OkDialog } from '@/components/dialogs/OkDialog';
import { mailImage } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { styles as theme } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';

const { colors, font } = theme;

export const TrainerAddedPopup = ({ onClose }: { onClose?: () => void }) => (
  <OkDialog onOk={onClose} style={styles.box}>
    <CachedImage source={mailImage} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" style={styles.title}>
      {t('Favourites.TRAINER_ADDED')}
    </Text>
    <Text style={styles.description}>{t('Favourites.TRAINER_ADDED_DESCRIPTION')}</Text>
  </OkDialog>
);

const centred = { alignSelf: 'center', width: '90%', textAlign: 'center' } as const;

const styles = StyleSheet.create({
  box: { paddingTop: 20 },
  picture: { alignSelf: 'center', width: 120, height: 120 },
  title: { ...centred, marginTop: 24, fontFamily: font.BOLD, fontSize: 18, lineHeight: 24, color: colors.black },
  description: {
    ...centred,
    marginTop: 8,
    fontFamily: font.REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: colors.slateGray,
  },
});
