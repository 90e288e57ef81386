import { mdiArrowRight } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { MarnfeldIconBtn } from '@/components/marnfeld/MarnfeldIconBtn';
import { colors } from '@/core/theme';

export const ArrowButton = (props: { text: string; onPress(): void }) => (
  <MarnfeldIconBtn {...props} faIcon={mdiArrowRight} style={styles.button} />
);

const styles = StyleSheet.create({ button: { backgroundColor: colors.white } });
