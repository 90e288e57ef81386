import { Platform, StyleSheet } from 'react-native';

/** Too little to be seen. */
const SLACK = 0.005;

/**
 * An iPhone leaves out a text's last line as soon as a hair's breadth is missing for it. React Native gives a text just
 * the height of its lines, and loses such a breadth where the text doesn't begin at a whole point. Can go when it no
 * longer does.
 */
export const keepLastLines = () => {
  if (Platform.OS !== 'ios') return;
  StyleSheet.setStyleAttributePreprocessor('lineHeight', (height: unknown) =>
    typeof height === 'number' ? height - SLACK : height,
  );
};
