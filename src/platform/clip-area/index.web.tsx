import { View, type ViewProps } from 'react-native';

/** Shows only what lies inside it. Were it merely hidden, the browser would scroll to a field that gets the focus there. */
export const ClipArea = ({ style, ...rest }: ViewProps) => <View {...rest} style={[style, clip]} />;

const clip: object = { overflow: 'clip' };
