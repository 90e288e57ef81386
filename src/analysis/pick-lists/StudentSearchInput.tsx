import { mdiMagnify } from '@mdi/js';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { Input } from '@/components/inputs/Input';
import { AnimatedSpinnerIcon } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = {
  onChangeText(text: string): void;
  /** A spinner takes the magnifier's place. */
  isSearching?: boolean;
  onFocusChange?(isFocused: boolean): void;
  style?: StyleProp<ViewStyle>;
};

export const StudentSearchInput = ({ onChangeText, isSearching = false, onFocusChange, style }: Props) => {
  const [isFocused, setFocused] = useState(false);
  const changeFocus = (hasFocus: boolean) => {
    setFocused(hasFocus);
    onFocusChange?.(hasFocus);
  };
  return (
    <View style={style}>
      <View>
        <Input
          placeholder={t('Marnfeld.SHARE_ACCESS.INPUT_PLACEHOLDER')}
          placeholderTextColor={colors.velor.bodyText}
          maxLength={50}
          returnKeyType="search"
          autoCorrect={false}
          selectionColor={colors.tovanikGreen}
          onChange={onChangeText}
          onFocus={() => changeFocus(true)}
          onBlur={() => changeFocus(false)}
          style={[styles.field, isFocused && styles.focused]}
        />
        <View style={styles.icon}>
          {isSearching ? <AnimatedSpinnerIcon size={14} /> : <Icon path={mdiMagnify} size={18} />}
        </View>
      </View>
    </View>
  );
};

const BORDER = '#DDDDDD';

const styles = StyleSheet.create({
  field: {
    height: TOUCH_SIZE,
    paddingLeft: TOUCH_SIZE - space.xSmall,
    paddingRight: space.large,
    borderWidth: 1,
    borderColor: BORDER,
    borderBottomColor: BORDER,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
    fontFamily: font.REGULAR,
  },
  focused: { borderColor: colors.richBlack, borderBottomColor: colors.richBlack },
  icon: {
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
