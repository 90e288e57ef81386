import { useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Switch } from '@/components/buttons';
import { space, text } from '@/components/design';
import { AutoExpandingTextInput } from '@/components/inputs/AutoExpandingTextInput';
import { Competences } from '@/components/inputs/Competences';
import { Card } from '@/components/layout/Card';
import { LanguagesSelect } from '@/components/pickers/LanguagesSelect';
import { TrainingDurationsSelect } from '@/components/pickers/TrainingDurationsSelect';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { fieldLook } from './FieldRow';
import { RoomBelowContext, useForm, useMessage, usePlace, useTextInput, useValue } from './formContext';
import { MaterialsUploader } from './materials/MaterialsUploader';
import type { FlagName } from './profileValues';

const LONGEST_SUMMARY = 2500;

export const LanguagesField = () => {
  const form = useForm();
  return (
    <LanguagesSelect languages={useValue('languages')} setFieldValue={(_, ids) => form.setValue('languages', ids)} />
  );
};

export const DurationsField = () => {
  const form = useForm();
  return (
    <TrainingDurationsSelect
      trainingDurations={useValue('trainingDurations')}
      setFieldValue={(_, minutes) => form.setValue('trainingDurations', minutes)}
    />
  );
};

export const FlagField = ({ name, label }: { name: FlagName; label: TextKey }) => {
  const form = useForm();
  return (
    <View style={fieldLook.row}>
      <Text style={styles.flag}>{t(label)}</Text>
      <Switch
        value={useValue(name) ?? false}
        onValueChange={(isOn) => form.setValue(name, isOn)}
        accessibilityLabel={t(label)}
      />
    </View>
  );
};

export const SkillsField = () => {
  const form = useForm();
  const makeRoomBelow = useContext(RoomBelowContext);
  const all = useAppSelector(({ shared }) => shared.competences);
  return (
    <View ref={usePlace('competences')}>
      <Competences
        title={t('Profile.EXPERTISE')}
        competences={all ?? []}
        value={useValue('competences') ?? []}
        fault={useMessage('competences')}
        onChange={(chosen) => {
          form.setValue('competences', chosen);
          form.touch('competences');
        }}
        onBlur={() => form.touch('competences')}
        onOpen={() => makeRoomBelow('competences')}
      />
    </View>
  );
};

export const SummaryField = () => (
  <Card title={t('Profile.SUMMARY')} style={styles.summaryCard}>
    <SummaryInput />
  </Card>
);

const SummaryInput = () => (
  <AutoExpandingTextInput
    {...useTextInput('summary')}
    placeholder={t('Profile.SUMMARY_TEMPLATE')}
    placeholderTextColor={colors.steelGray}
    maxLength={LONGEST_SUMMARY}
    numberOfLines={12}
    style={styles.summary}
  />
);

export const MaterialsField = () => {
  const form = useForm();
  const materials = useValue('materials');
  if (!materials) return null;
  return <MaterialsUploader materials={materials} onMaterialsChange={(next) => form.setValue('materials', next)} />;
};

const styles = StyleSheet.create({
  flag: { ...text.body, flex: 1, paddingRight: space.medium },
  summaryCard: { paddingVertical: space.medium },
  summary: { minHeight: 92, fontFamily: font.REGULAR },
});
