import { ValidationError } from '@/components/inputs';
import { type TextKey, t } from '@/core/i18n';
import { fieldLook } from '../fieldLook';

export const FieldError = ({ error }: { error: TextKey | false | undefined }) =>
  error ? <ValidationError text={t(error)} style={fieldLook.error} /> : null;
