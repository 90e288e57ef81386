import { calendarIcon } from '@/components/icons';
import { Card } from '@/components/layout/Card';
import { DateOfBirthPicker } from './DateOfBirthPicker';
import { FieldRow } from './FieldRow';
import { riderFields } from './fields';
import { useForm, useValue } from './formContext';
import { PlaceFields } from './PlaceFields';
import { ProfileEditor } from './ProfileEditor';
import { EmailField, TextField } from './TextFields';

export default function EditRiderProfile() {
  return (
    <ProfileEditor fields={riderFields} logTag="EditRiderProfile">
      <Card>
        <TextField name="name" />
        <PlaceFields />
        <TextField name="city" />
        <EmailField />
        <DateOfBirthField />
        <TextField name="phone" />
        <TextField name="address" />
        <TextField name="zipCode" />
      </Card>
    </ProfileEditor>
  );
}

const DateOfBirthField = () => {
  const form = useForm();
  return (
    <FieldRow name="dateOfBirth" icon={calendarIcon}>
      <DateOfBirthPicker value={useValue('dateOfBirth')} onValueChange={(date) => form.setValue('dateOfBirth', date)} />
    </FieldRow>
  );
};
