import { mdiClose } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { CONTROL_SIZE, lessonStyles, useIsPortrait } from '../lessonLook';

const POINTER = 16;
const LANE = 200;

type Props = {
  message: string;
  /** One of the controls' `PLACES`. */
  place: number;
  onClose(): void;
};

/** Points at a control. */
export const HintBubble = ({ message, place, onClose }: Props) => {
  const isPortrait = useIsPortrait();
  const insets = useSafeAreaInsets();
  const along = `${place * 100}%` as const;
  const [bottom, right] = [insets.bottom + CONTROL_SIZE, insets.right + CONTROL_SIZE];
  const side = place > 0.5 ? styles.atRight : styles.atLeft;

  return (
    <View style={lessonStyles.layer}>
      <View style={[styles.pointer, isPortrait ? { bottom, left: along } : { right, bottom: along }]} />
      <View style={isPortrait ? [styles.above, side, { bottom }] : [styles.beside, { right, bottom: along }]}>
        <Touchable activeOpacity={1} onPress={onClose} style={styles.bubble}>
          <Text style={styles.message}>{message}</Text>
          <View>
            <Icon path={mdiClose} size={18} color={colors.white} />
          </View>
        </Touchable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  // A square on its tip, half of it under the bubble.
  pointer: {
    position: 'absolute',
    width: POINTER,
    height: POINTER,
    margin: -POINTER / 2,
    backgroundColor: colors.deepGreen,
    transform: [{ rotate: '45deg' }],
  },
  above: { position: 'absolute', maxWidth: '90%' },
  atLeft: { left: space.large },
  atRight: { right: space.medium },
  beside: {
    position: 'absolute',
    maxWidth: 300,
    height: LANE,
    marginBottom: -LANE / 2,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  bubble: {
    flexDirection: 'row',
    gap: space.medium,
    padding: space.medium,
    borderRadius: radius.small,
    backgroundColor: colors.deepGreen,
  },
  message: { flexShrink: 1, fontFamily: font.BOLD, fontSize: font.small, lineHeight: 18, color: colors.white },
});
