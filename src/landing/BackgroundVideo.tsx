import { StyleSheet, View } from 'react-native';
import { styles as theme } from '@/core/theme';

/** What moves behind the panels. */
export const BackgroundVideo = () => <View style={styles.picture} />;

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.darkBlueGreen },
});
