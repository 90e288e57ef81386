import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';
import { MoreLanguages } from './MoreLanguages';
import { languagesOf } from './trainerLanguages';

const SHOWN = 5;

type Props = { languages?: readonly number[] | null; style?: StyleProp<ViewStyle> };

/** The flags of a trainer's first languages in a row. */
export const LanguagesCard = ({ languages, style }: Props) => {
  const spoken = languagesOf(languages);
  if (spoken.length === 0) return null;
  return (
    <View style={[styles.pill, style]}>
      {spoken.slice(0, SHOWN).map(({ id, image, language }) => (
        <Image key={id} source={image} accessibilityLabel={language} style={styles.flag} />
      ))}
      <MoreLanguages languages={spoken} shown={SHOWN} />
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    height: 27,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 13.5,
    backgroundColor: colors.lightBlueGray,
  },
  flag: { width: 16, height: 16 },
});
