import { mdiClose } from '@mdi/js';
import dayjs from 'dayjs';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { spokenField } from '@/components/spokenField';
import { formatTimeMoment, isTimeOfDay } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { DateTimePickerType, DateValue } from './dateValue';

/** What the date and time fields have in common. */
export type DateFieldProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  placeholder?: string;
  placeholderStyle?: StyleProp<TextStyle>;
  isTouched?: boolean;
  hasError?: boolean;
  disabled?: boolean;
  canResetValue?: boolean;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
  resetButtonStyle?: StyleProp<ViewStyle>;
  /** A `color` in it colours the icon. */
  resetButtonIconStyle?: StyleProp<TextStyle>;
};

type DateTimePickerInputProps = DateFieldProps & {
  pickerType: DateTimePickerType;
  value?: DateValue;
  onOpen: () => void;
  onResetValue?: () => void;
};

export const DateTimePickerInput = ({
  pickerType,
  value,
  isTouched = false,
  hasError = false,
  disabled = false,
  onOpen,
  onResetValue,
  canResetValue = false,
  title,
  titleStyle,
  placeholder,
  placeholderStyle,
  style,
  inputStyle,
  valueStyle,
  resetButtonStyle,
  resetButtonIconStyle,
}: DateTimePickerInputProps) => {
  const shown = value ? format(pickerType, value) : undefined;
  return (
    <View style={style}>
      <Touchable
        onPress={onOpen}
        disabled={disabled}
        accessibilityLabel={spokenField(title || placeholder, shown)}
        style={styles.field}
      >
        {title ? <Text style={[styles.title, titleStyle]}>{title}</Text> : null}
        <View
          style={[styles.box, canResetValue && styles.besideReset, isTouched && hasError && styles.invalid, inputStyle]}
        >
          {shown ? (
            <Text numberOfLines={1} style={[styles.value, disabled && styles.disabled, valueStyle]}>
              {shown}
            </Text>
          ) : (
            <Text style={[styles.value, styles.placeholder, placeholderStyle]}>{placeholder}</Text>
          )}
        </View>
      </Touchable>
      {canResetValue && (
        <Touchable
          onPress={onResetValue}
          disabled={disabled}
          hitSlop={30}
          accessibilityLabel={spokenField(t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR'), title || placeholder)}
          style={[styles.reset, disabled && styles.disabled, resetButtonStyle]}
        >
          <Icon path={mdiClose} size={22} style={[styles.resetIcon, resetButtonIconStyle]} />
        </Touchable>
      )}
    </View>
  );
};

const format = (pickerType: DateTimePickerType, value: DateValue) =>
  pickerType === 'time' || isTimeOfDay(value) ? formatTimeMoment(value) : dayjs(value).format('YYYY-MM-DD (ddd)');

const styles = StyleSheet.create({
  field: { minHeight: 44, justifyContent: 'flex-end' },
  title: { ...text.label, marginBottom: 2 },
  box: { minHeight: 31, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: colors.softGreen },
  besideReset: { paddingRight: 28 },
  invalid: { borderBottomColor: colors.red },
  value: { fontFamily: font.BOLD, fontSize: font.normal, lineHeight: 20, color: colors.richBlack },
  placeholder: { fontFamily: font.REGULAR, color: colors.slateGray },
  disabled: { opacity: 0.5 },
  reset: { position: 'absolute', right: 0, bottom: 0, height: 31, justifyContent: 'center' },
  resetIcon: { color: colors.slateGray },
});
