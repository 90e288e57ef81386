import { StyleSheet, View, type ViewProps } from 'react-native';

export const Row = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.row, style]} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});
