import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';

type Props = { picture: string; color: string; background: string; accessibilityLabel?: string };

export const StatusBadge = ({ picture, color, background, accessibilityLabel }: Props) => (
  <View style={[styles.badge, { backgroundColor: background }]}>
    <Icon path={picture} size={18} color={color} accessibilityLabel={accessibilityLabel} />
  </View>
);

const styles = StyleSheet.create({
  badge: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
});
