import { Text } from 'react-native';
import { t } from '@/core/i18n';
import { styles } from '@/core/theme';

export const pieces = {
  heading: () => (
    <Text style={{ fontFamily: styles.font.BOLD, fontSize: styles.font.xLarge }}>{t('General.SAVE')}</Text>
  ),
};
