import {
  mdiAccountOutline,
  mdiCalendarCheckOutline,
  mdiClockOutline,
  mdiCreditCardOutline,
  mdiEmailOutline,
  mdiMapMarkerOutline,
  mdiPhoneOutline,
  mdiRepeat,
} from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FieldError } from '@/components/inputs/FieldError';
import { Input, type InputProps } from '@/components/inputs/Input';
import { upperFirstLetter } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const SectionLabels = {
  TIME: t('Calendar.TIME'),
  BOOKING: t('Calendar.BOOKING'),
  LOCATION: t('Calendar.LOCATION'),
  REPEAT: t('Calendar.REPEAT'),
  TRAINER: t('Activity.TRAINER'),
  TRAINER_INSURANCE: t('Activity.TRAINER_INSURANCE'),
  FREE_TEXT: t('Calendar.FREE_TEXT'),
  INVOICE: t('General.INVOICE'),
  PHONE: t('Profile.PHONE'),
  EMAIL: t('Profile.EMAIL'),
} as const;

const icons = new Map([
  [SectionLabels.INVOICE, mdiCreditCardOutline],
  [SectionLabels.BOOKING, mdiCalendarCheckOutline],
  [SectionLabels.LOCATION, mdiMapMarkerOutline],
  [SectionLabels.REPEAT, mdiRepeat],
  [SectionLabels.TRAINER, mdiAccountOutline],
  [SectionLabels.TRAINER_INSURANCE, mdiAccountOutline],
  [SectionLabels.PHONE, mdiPhoneOutline],
  [SectionLabels.EMAIL, mdiEmailOutline],
  [SectionLabels.FREE_TEXT, mdiEmailOutline],
]);

type SectionProps = { sectionName: string; sectionData?: string | null };

/** One fact of a booking or a time slot. The label chooses the icon. */
export const Section = ({ sectionName, sectionData }: SectionProps) => (
  <LabelledRow sectionName={sectionName}>
    <Text style={styles.value}>{sectionData}</Text>
  </LabelledRow>
);

type EditableSectionProps = InputProps & {
  sectionName: string;
  /** A text's key. */
  error?: string | false;
  required?: boolean;
};

export const EditableSection = ({ sectionName, error, required, ...input }: EditableSectionProps) => (
  <View>
    <LabelledRow sectionName={sectionName} isRequired={required} isWrong={!!error}>
      <Input accessibilityLabel={labelOf(sectionName)} {...input} styleContainer={styles.field} style={styles.input} />
    </LabelledRow>
    <FieldError error={error} />
  </View>
);

// Not left to `textTransform`, which each platform reads in its own way.
const labelOf = (name: string) => name.toLowerCase().split(' ').map(upperFirstLetter).join(' ');

type RowProps = { sectionName: string; isRequired?: boolean; isWrong?: boolean; children: ReactNode };

const LabelledRow = ({ sectionName, isRequired, isWrong, children }: RowProps) => (
  <View style={[styles.row, isWrong && styles.wrong]}>
    <View style={styles.label}>
      <Icon path={icons.get(sectionName) ?? mdiClockOutline} size={20} color={ICON_COLOR} />
      <Text style={styles.name}>{`${labelOf(sectionName)}${isRequired ? ' *' : ''}`}</Text>
    </View>
    {children}
  </View>
);

const ICON_COLOR = '#5BB1A3';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    minHeight: 52,
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  wrong: { borderBottomColor: colors.red },
  label: { width: 108, flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { ...text.label, flex: 1, fontFamily: font.BOLD, color: colors.black },
  value: { ...text.body, flex: 1, paddingVertical: space.medium, color: colors.slateGray },
  field: { flex: 1, width: 'auto' },
  input: { height: 50, fontFamily: font.REGULAR, borderBottomWidth: 0 },
});
