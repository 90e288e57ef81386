import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { trainerProfileStyles as styles } from './trainerProfileStyles';

type Props = { icon: string; label: string; hasUnread?: boolean; onPress(): void; style: StyleProp<ViewStyle> };

/** A button under a profile's header. */
export const PillButton = ({ icon, label, hasUnread, onPress, style }: Props) => (
  <Touchable onPress={onPress} style={style}>
    <Icon path={icon} size={20} />
    <Text numberOfLines={1} style={styles.btnLabel}>
      {label}
    </Text>
    {hasUnread && (
      <View accessibilityRole="image" accessibilityLabel={t('Profile.UNREAD_MESSAGES')} style={styles.newMessage} />
    )}
  </Touchable>
);
