import { StyleSheet } from 'react-native';
import { radius, space, text } from '@/components/design';
import { colors } from '@/core/theme';

/** A week strip as a card: its title, header, day names and days on the panel, a button hanging from the frame. */
export const weekCardStyles = StyleSheet.create({
  // Android lets nothing be pressed that reaches out of its parent, so the card makes room for the button.
  // The button hangs low enough to leave the dots below a Sunday in sight.
  card: { paddingBottom: 48 },
  frame: { padding: space.xSmall, borderRadius: radius.card, backgroundColor: colors.deepGreen },
  panel: { padding: space.large, gap: space.small, borderRadius: 12, backgroundColor: colors.white },
  title: text.subtitle,
  button: { position: 'absolute', right: 0, bottom: 0 },
});
