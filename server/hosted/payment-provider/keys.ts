import { randomBytes } from 'node:crypto';

export const publishableKey = 'pk_test_stand_in';

/** An id or a secret in the provider's form, such as "pi_3f9c…". */
export const providerToken = (prefix: string) => `${prefix}_${randomBytes(12).toString('hex')}`;
