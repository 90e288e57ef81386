import { mdiChevronRight } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { FieldError } from '@/components/inputs/FieldError';
import { LabelText } from '@/components/inputs/LabelText';
import { spokenField } from '@/components/spokenField';
import type { TextKey } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = { label: string; summary: string; error: TextKey | undefined; onPress(): void };

/** Sums up settings that are changed in a dialog. */
export const SummaryRow = ({ label, summary, error, onPress }: Props) => (
  <View>
    <Touchable onPress={onPress} accessibilityLabel={spokenField(label, summary)}>
      <LabelText text={label} />
      <View style={styles.line}>
        <Text style={styles.summary}>{summary}</Text>
        <Icon path={mdiChevronRight} size={22} color={colors.lightgray} />
      </View>
    </Touchable>
    <FieldError error={error} />
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.small + 1,
    borderBottomWidth: 1,
    borderBottomColor: colors.softGreen,
  },
  summary: { ...text.body, flex: 1 },
});
