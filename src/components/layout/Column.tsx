import { StyleSheet, View, type ViewProps } from 'react-native';

export const Column = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.column, style]} />;

const styles = StyleSheet.create({
  column: { flexDirection: 'column' },
});
