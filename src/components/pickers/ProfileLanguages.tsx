import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { radius, shadow } from '@/components/design';
import { colors } from '@/core/theme';
import { MoreLanguages } from './MoreLanguages';
import { languagesOf } from './trainerLanguages';

type Props = { languages?: readonly number[] | null; style?: StyleProp<ViewStyle> };

/** The flag of a trainer's main language over the corner of the profile's picture. */
export const ProfileLanguages = ({ languages, style }: Props) => {
  const spoken = languagesOf(languages);
  const [main] = spoken;
  if (!main) return null;
  return (
    <View style={[styles.corner, style]}>
      <View style={styles.disc}>
        <Image source={main.image} accessibilityLabel={main.language} style={styles.flag} />
      </View>
      <MoreLanguages languages={spoken} shown={1} style={styles.more} />
    </View>
  );
};

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 12, left: 16, flexDirection: 'row', alignItems: 'center', gap: 6 },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
    ...shadow.card,
  },
  flag: { width: 30, height: 30 },
  more: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: radius.pill, backgroundColor: colors.white },
});
