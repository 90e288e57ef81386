import { Card } from '@/components/layout/Card';
import { trainerFields } from './fields';
import { withMaterialsAlreadyLoaded } from './materials/withMaterialsAlreadyLoaded';
import { PlaceFields } from './PlaceFields';
import { Prices } from './Prices';
import { ProfileEditor } from './ProfileEditor';
import { AdditionalField, EmailField, TextField } from './TextFields';
import { DurationsField, FlagField, LanguagesField, MaterialsField, SkillsField, SummaryField } from './TrainerFields';

const EditTrainerProfile = () => (
  <ProfileEditor fields={trainerFields} logTag="EditTrainerProfile">
    <Card>
      <TextField name="name" />
    </Card>
    <Card>
      <PlaceFields canClear />
      <TextField name="city" />
      <TextField name="address" />
      <TextField name="zipCode" />
    </Card>
    <Card>
      <LanguagesField />
      <DurationsField />
      <FlagField name="currentStudentsOnly" label="Profile.CURRENT_STUDENTS_ONLY" />
    </Card>
    <SkillsField />
    <SummaryField />
    <Prices />
    <Card>
      <AdditionalField name="vatPercentage" unit="%" />
    </Card>
    <Card>
      <FlagField name="taxCertificate" label="Registration.TAX_CERTIFICATE" />
      <FlagField name="liabilityInsurance" label="Registration.LIABILITY_INSURANCE" />
    </Card>
    <Card>
      <AdditionalField name="webSite" />
      <AdditionalField name="phone" />
      <AdditionalField name="companyName" />
      <AdditionalField name="organizationNumber" />
      <EmailField hasCaption />
    </Card>
    <MaterialsField />
  </ProfileEditor>
);

export default withMaterialsAlreadyLoaded(EditTrainerProfile);
