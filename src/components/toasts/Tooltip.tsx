/*
 * Wraps a Bubble in one pressable area, so that a press anywhere on it, the icon included, calls
 * onClick. styleContainer lands on that outer area, while the remaining bubble props go on to
 * Bubble.
 */
import { mdiArrowRight, mdiClose } from '@mdi/js';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/core/theme';
import { Bubble, type BubbleProps, bubbleStyles } from './Bubble';

type Props = BubbleProps & {
  onClick?: () => void;
  /** The icon says that a press leads on instead of closing. */
  nextArrow?: boolean;
  /**
   * Wins over nextArrow: with it set, neither icon is drawn.
   */
  noArrow?: boolean;
};

export const Tooltip = ({ onClick, styleContainer, nextArrow = false, noArrow = false, ...bubble }: Props) => (
  <Touchable onPress={onClick} style={[bubbleStyles.column, styleContainer]}>
    <Bubble {...bubble}>
      {!noArrow && (
        <View style={styles.icon}>
          <Icon path={nextArrow ? mdiArrowRight : mdiClose} size={20} color={colors.white} />
        </View>
      )}
    </Bubble>
  </Touchable>
);

const styles = StyleSheet.create({
  icon: { alignSelf: 'flex-end', marginTop: 8, marginRight: 8, marginBottom: -8 },
});
