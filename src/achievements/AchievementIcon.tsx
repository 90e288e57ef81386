import { StyleSheet, Text, type TextStyle } from 'react-native';
import { WebImage } from '@/components/images/WebImage';
import { font } from '@/core/theme';
import { achievementPlaceholder, lockedAchievement } from './pictures';

type Props = { uri?: string; unlocked?: boolean; size: number };

export const AchievementIcon = ({ uri, unlocked = false, size }: Props) => (
  <WebImage
    imageUrl={uri ?? ''}
    fallbackImage={unlocked ? achievementPlaceholder : lockedAchievement}
    style={{ width: size, height: size }}
  />
);

/** The number that stands above an icon. */
export const Quantity = ({ value, style }: { value?: number; style: TextStyle }) =>
  value ? <Text style={[styles.quantity, style]}>{value}</Text> : null;

const styles = StyleSheet.create({
  quantity: { fontFamily: font.BOLD, textAlign: 'center' },
});
