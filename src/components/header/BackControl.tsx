import { mdiArrowLeft } from '@mdi/js';
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n/first';
import { colors, font } from '@/core/theme';

type Props = {
  arrow: boolean;
  arrowSize?: number;
  text?: string;
  color?: string;
  /** Replaces going back. */
  onPress?: () => void;
  /** A `color` in it colours the arrow. */
  arrowStyle?: StyleProp<TextStyle>;
};

export const BackControl = ({ arrow, arrowSize = 22, text, color = colors.white, onPress, arrowStyle }: Props) => {
  const navigation = useContext(NavigationContext);
  const goBack = () => {
    // A press while this screen slides out would close the one behind it too.
    if (navigation?.isFocused() === false) return;
    if (onPress) onPress();
    else navigation?.goBack();
  };
  return (
    <Touchable onPress={goBack} aria-label={text || t('General.GO_BACK')} hitSlop={HIT_SLOP} style={styles.control}>
      <View style={styles.line}>
        {arrow && (
          <View style={styles.part}>
            <Icon path={mdiArrowLeft} size={arrowSize} style={[{ color }, arrowStyle]} />
          </View>
        )}
        {text ? (
          <View style={styles.part}>
            <Text numberOfLines={1} style={[styles.text, { color }]}>
              {text}
            </Text>
          </View>
        ) : null}
      </View>
    </Touchable>
  );
};

const HEIGHT = TOUCH_SIZE - 4;
const HIT_SLOP = { top: 4, bottom: 4, left: 16, right: 12 };

const styles = StyleSheet.create({
  control: { minWidth: 32, maxWidth: '100%' },
  // A word without room beside the arrow wraps out of sight, rather than being cut.
  line: { height: HEIGHT, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, overflow: 'hidden' },
  part: { height: HEIGHT, maxWidth: '100%', justifyContent: 'center' },
  text: { fontFamily: font.REGULAR, fontSize: font.normal, textTransform: 'capitalize' },
});
