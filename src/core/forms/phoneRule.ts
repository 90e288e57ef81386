import { string } from 'yup';
import { phoneRegExp } from '@/core/settings';

/** A field shows the first of its messages that applies. */
export const phoneValidator = string()
  .matches(phoneRegExp, 'Registration.INVALID_PHONE_NUMBER')
  .min(3, 'Registration.SHORT_PHONE_NUMBER')
  .max(20, 'Registration.LONG_PHONE_NUMBER');
