import { StyleSheet, View, type ViewProps } from 'react-native';

/** Shows only what lies inside it. */
export const ClipArea = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, styles.clip]} />;

const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
