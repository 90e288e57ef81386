import { View } from 'react-native';
import { Field } from '@/components/inputs/form';
import { Card } from '@/components/layout/Card';
import { LanguagesSelect } from '@/components/pickers/LanguagesSelect';
import { TrainingDurationsSelect } from '@/components/pickers/TrainingDurationsSelect';
import { trainerFields } from './fields';
import { MaterialsUploader } from './materials/MaterialsUploader';
import { withMaterialsAlreadyLoaded } from './materials/withMaterialsAlreadyLoaded';
import { PlaceFields } from './PlaceFields';
import { Prices } from './Prices';
import { ProfileEditor } from './ProfileEditor';
import { AdditionalField, EmailField, TextField } from './TextFields';
import { FlagField, SkillsField, SummaryField } from './TrainerFields';

const EditTrainerProfile = () => (
  <ProfileEditor fields={trainerFields} logTag="EditTrainerProfile">
    {(editor) => (
      <>
        <Card>
          <TextField editor={editor} name="name" />
        </Card>
        <Card>
          <PlaceFields editor={editor} canClear />
          <TextField editor={editor} name="city" />
          <TextField editor={editor} name="address" />
          <TextField editor={editor} name="zipCode" />
        </Card>
        <Card>
          <Field form={editor.form} name="languages">
            {({ value, onChange }) => <LanguagesSelect languages={value} onChange={onChange} />}
          </Field>
          <Field form={editor.form} name="trainingDurations">
            {({ value, onChange }) => <TrainingDurationsSelect trainingDurations={value} onChange={onChange} />}
          </Field>
          <FlagField editor={editor} name="currentStudentsOnly" label="Profile.CURRENT_STUDENTS_ONLY" />
        </Card>
        <SkillsField editor={editor} />
        <SummaryField editor={editor} />
        <Prices editor={editor} />
        <Card>
          <AdditionalField editor={editor} name="vatPercentage" unit="%" />
        </Card>
        <Card>
          <FlagField editor={editor} name="taxCertificate" label="Registration.TAX_CERTIFICATE" />
          <FlagField editor={editor} name="liabilityInsurance" label="Registration.LIABILITY_INSURANCE" />
        </Card>
        <Card>
          <AdditionalField editor={editor} name="webSite" />
          <AdditionalField editor={editor} name="phone" />
          <AdditionalField editor={editor} name="companyName" />
          <AdditionalField editor={editor} name="organizationNumber" />
          <EmailField editor={editor} hasCaption />
        </Card>
        <View ref={editor.places.of('materials')}>
          <Field form={editor.form} name="materials">
            {({ value, onChange }) =>
              value && <MaterialsUploader form={editor.form} materials={value} onMaterialsChange={onChange} />
            }
          </Field>
        </View>
      </>
    )}
  </ProfileEditor>
);

export default withMaterialsAlreadyLoaded(EditTrainerProfile);
