import { calendarIcon } from '@/components/icons';
import { Field } from '@/components/inputs/form';
import { Card } from '@/components/layout/Card';
import { DateOfBirthPicker } from './DateOfBirthPicker';
import { FieldRow } from './FieldRow';
import { riderFields } from './fields';
import { PlaceFields } from './PlaceFields';
import { ProfileEditor } from './ProfileEditor';
import { EmailField, TextField } from './TextFields';

export default function EditRiderProfile() {
  return (
    <ProfileEditor fields={riderFields} logTag="EditRiderProfile">
      {(editor) => (
        <Card>
          <TextField editor={editor} name="name" />
          <PlaceFields editor={editor} />
          <TextField editor={editor} name="city" />
          <EmailField editor={editor} />
          <FieldRow icon={calendarIcon}>
            <Field form={editor.form} name="dateOfBirth">
              {({ value, onChange }) => <DateOfBirthPicker value={value} onValueChange={onChange} />}
            </Field>
          </FieldRow>
          <TextField editor={editor} name="phone" />
          <TextField editor={editor} name="address" />
          <TextField editor={editor} name="zipCode" />
        </Card>
      )}
    </ProfileEditor>
  );
}
