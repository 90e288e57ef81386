import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/components/buttons';
import { space, text } from '@/components/design';
import { AutoExpandingTextInput } from '@/components/inputs/AutoExpandingTextInput';
import { Competences } from '@/components/inputs/Competences';
import { Field } from '@/components/inputs/form';
import { Card } from '@/components/layout/Card';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { fieldLook } from './FieldRow';
import type { FlagName } from './profileValues';
import { ProfileText } from './TextFields';
import type { Editor } from './useProfileEditor';

const LONGEST_SUMMARY = 2500;

type Props = { editor: Editor };

export const FlagField = ({ editor, name, label }: Props & { name: FlagName; label: TextKey }) => (
  <View style={fieldLook.row}>
    <Text style={styles.flag}>{t(label)}</Text>
    <Field form={editor.form} name={name}>
      {({ value, onChange }) => (
        <Switch value={value ?? false} onValueChange={onChange} accessibilityLabel={t(label)} />
      )}
    </Field>
  </View>
);

export const SkillsField = ({ editor: { form, places } }: Props) => {
  const all = useAppSelector(({ shared }) => shared.competences);
  return (
    <View ref={places.of('competences')}>
      <Field form={form} name="competences">
        {({ value, fault, onChange, onBlur }) => (
          <Competences
            title={t('Profile.EXPERTISE')}
            competences={all ?? []}
            value={value ?? []}
            fault={fault}
            onChange={(chosen) => {
              onChange(chosen);
              onBlur();
            }}
            onBlur={onBlur}
            onOpen={() => places.makeRoomBelow('competences')}
          />
        )}
      </Field>
    </View>
  );
};

export const SummaryField = ({ editor }: Props) => (
  <Card title={t('Profile.SUMMARY')} style={styles.summaryCard}>
    <ProfileText editor={editor} name="summary">
      {(input) => (
        <AutoExpandingTextInput
          {...input}
          placeholder={t('Profile.SUMMARY_TEMPLATE')}
          placeholderTextColor={colors.steelGray}
          maxLength={LONGEST_SUMMARY}
          numberOfLines={12}
          style={styles.summary}
        />
      )}
    </ProfileText>
  </Card>
);

const styles = StyleSheet.create({
  flag: { ...text.body, flex: 1, paddingRight: space.medium },
  summaryCard: { paddingVertical: space.medium },
  summary: { minHeight: 92, fontFamily: font.REGULAR },
});
