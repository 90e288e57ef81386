import type { CountryNames } from '@/core/settings/countries';

export type Competence = { id: number; name: string };

export type Country = CountryNames & { code: string; stripeIsSupported: boolean };
