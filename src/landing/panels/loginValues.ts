import { object, string } from '@/core/forms';
import { t } from '@/core/i18n';
import { UserRole } from '@/core/settings';

export type LoginValues = { Role: UserRole; Email: string; Password: string };

export const emptyLogin: LoginValues = { Role: UserRole.RIDER, Email: '', Password: '' };

/** Made when the panel is shown: the texts of another language are loaded later than this module. */
export const createLoginSchema = () =>
  object({
    Email: string().email(t('General.INVALID_EMAIL')).required(t('General.EMPTY_EMAIL')),
    Password: string().required(t('General.EMPTY_PASSWORD')),
  });
