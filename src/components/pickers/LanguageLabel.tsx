import { Image, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import type { TrainerLanguage } from './trainerLanguages';

type Props = { language: TrainerLanguage };

export const LanguageLabel = ({ language: { language, image } }: Props) => (
  <View style={styles.label}>
    <Image source={image} style={styles.flag} />
    <Text style={styles.name}>{language}</Text>
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  flag: { width: 16, height: 16 },
  // Arabic too stands beside its flag.
  name: { ...text.body, flex: 1, textAlign: 'left' },
});
