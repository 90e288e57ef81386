import { object, string } from '@/core/forms';
import { UserRole } from '@/core/settings';

export type LoginValues = { Role: UserRole; Email: string; Password: string };

export const emptyLogin = (Role: UserRole = UserRole.RIDER): LoginValues => ({ Role, Email: '', Password: '' });

export const loginSchema = object({
  Email: string().email('General.INVALID_EMAIL').required('General.EMPTY_EMAIL'),
  Password: string().required('General.EMPTY_PASSWORD'),
});
