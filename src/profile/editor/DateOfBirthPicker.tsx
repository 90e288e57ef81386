import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { DatePicker } from '@/components/dates/DatePicker';
import { momentOfDay } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { fieldLook } from './FieldRow';

// This code is loaded when the editor is first opened.
const latest = new Date();
const earliest = dayjs(latest).subtract(100, 'year').toDate();

type Props = { value?: Date; onValueChange: (date: Date) => void };

export const DateOfBirthPicker = ({ value, onValueChange }: Props) => (
  <DatePicker
    value={value}
    onValueChange={(date) => date && onValueChange(momentOfDay(date))}
    placeholder={t('Profile.BIRTHDAY')}
    minDate={earliest}
    maxDate={latest}
    style={fieldLook.rest}
    inputStyle={fieldLook.input}
    placeholderStyle={styles.placeholder}
  />
);

const styles = StyleSheet.create({ placeholder: { fontFamily: font.BOLD, color: colors.steelGray } });
