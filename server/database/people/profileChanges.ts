import { type Static, Type } from '@sinclair/typebox';
import type { Account } from './records';

const Text = Type.Union([Type.String(), Type.Null()]);
const Flag = Type.Boolean();
/** The editors send amounts as they were typed. */
const Amount = Type.Union([Type.Number({ minimum: 0 }), Type.String({ pattern: '^\\d*([.]\\d+)?$' })]);

/** The fields of a profile that its owner may change. Others in the body are ignored. */
export const ProfileChanges = Type.Partial(
  Type.Object({
    name: Type.String({ pattern: '\\S' }),
    email: Type.String({ pattern: '^\\S+@\\S+$' }),
    password: Type.String({ minLength: 1 }),
    phone: Text,
    address: Text,
    zipCode: Text,
    city: Text,
    country: Text,
    district: Text,
    dateOfBirth: Type.Union([Type.String({ format: 'date-time' }), Type.Null()]),
    headerPhoto: Text,
    notifications: Flag,
    onboarded: Flag,
    hasPassedOnboardingQuestionary: Flag,
    isNotifiedAboutSavedTopic: Flag,
    interests: Type.Array(Type.Integer()),
    level: Text,
    favoriteTrainers: Type.Array(Type.String()),
    onboardedCrm: Flag,
    languages: Type.Array(Type.Integer()),
    competences: Type.Array(Type.Union([Type.String({ pattern: '^\\d+$' }), Type.Integer()])),
    summary: Text,
    price45Min: Amount,
    prices: Type.Array(Type.Object({ title: Type.String(), price: Amount })),
    currency: Type.String(),
    vatPercentage: Amount,
    trainingDurations: Type.Array(Type.Integer()),
    webSite: Text,
    companyName: Text,
    organizationNumber: Text,
    liabilityInsurance: Flag,
    taxCertificate: Flag,
    currentStudentsOnly: Flag,
  }),
);
export type ProfileChanges = Static<typeof ProfileChanges>;

/** Everything but e-mail and password, which take more than a new value. */
export function applyProfileChanges(account: Account, changes: ProfileChanges, ownOrigin: string): void {
  takeOver(account, changes, ['name', 'country', 'district', 'dateOfBirth', 'notifications', 'onboarded']);
  takeOver(account, changes, ['hasPassedOnboardingQuestionary', 'isNotifiedAboutSavedTopic']);
  takeTexts(account, changes, ['phone', 'address', 'zipCode', 'city']);
  if (changes.headerPhoto !== undefined) {
    account.headerPhoto = changes.headerPhoto?.replace(ownOrigin, '') ?? null;
  }

  const { rider, trainer } = account;
  takeOver(rider, changes, ['interests', 'level', 'favoriteTrainers']);

  takeOver(trainer, changes, ['onboardedCrm', 'languages', 'currency', 'trainingDurations']);
  takeOver(trainer, changes, ['liabilityInsurance', 'taxCertificate', 'currentStudentsOnly']);
  takeTexts(trainer, changes, ['summary', 'webSite', 'companyName', 'organizationNumber']);
  if (changes.competences) trainer.competences = changes.competences.map(Number);
  if (changes.price45Min !== undefined) trainer.price45Min = Number(changes.price45Min);
  if (changes.vatPercentage !== undefined) trainer.vatPercentage = Number(changes.vatPercentage);
  if (changes.prices) trainer.prices = changes.prices.map(({ title, price }) => ({ title, price: Number(price) }));
}

function takeOver<Field extends string, Value>(
  target: { [field in Field]: Value },
  changes: { [field in Field]?: Value },
  fields: Field[],
): void {
  for (const field of fields) {
    const value = changes[field];
    if (value !== undefined) target[field] = value;
  }
}

function takeTexts<Field extends string>(
  target: { [field in Field]: string },
  changes: { [field in Field]?: string | null },
  fields: Field[],
): void {
  for (const field of fields) {
    const value = changes[field];
    if (value !== undefined) target[field] = value ?? '';
  }
}
