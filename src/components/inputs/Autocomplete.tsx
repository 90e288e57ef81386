import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ClearButton } from '@/components/buttons/ClearButton';
import { Touchable } from '@/components/buttons/Touchable';
import { spokenField } from '@/components/spokenField';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = {
  value?: string;
  placeholder: string;
  style?: StyleProp<TextStyle>;
  styleContainer?: StyleProp<ViewStyle>;
  /** Opens the list from which the value is picked. */
  onFocus?: () => void;
  onClean?: () => void;
};

/**
 * Looks like a text field, but its value comes from a list on a screen of its own. A real field would take the focus
 * again when that screen closes, and open it anew.
 */
export const Autocomplete = ({ value, placeholder, style, styleContainer, onFocus, onClean }: Props) => (
  <View style={[styles.row, styleContainer]}>
    <Touchable onPress={onFocus} accessibilityLabel={spokenField(placeholder, value)} style={styles.field}>
      <Text numberOfLines={1} style={[styles.text, style]}>
        {value || placeholder}
      </Text>
    </Touchable>
    <ClearButton
      accessibilityLabel={`${t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR')}, ${placeholder}`}
      onPress={onClean}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlueGray,
  },
  field: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  text: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.slateGray },
});
