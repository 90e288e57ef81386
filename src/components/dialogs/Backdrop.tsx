import { Pressable, StyleSheet } from 'react-native';

/** Screen readers and keyboards cancel by the dialog's own buttons instead. */
export const Backdrop = ({ onPress }: { onPress?: () => void }) => (
  <Pressable
    onPress={onPress}
    accessible={false}
    aria-hidden
    importantForAccessibility="no"
    tabIndex={-1}
    style={styles.backdrop}
  />
);

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto' },
});
