import type { Competence } from '@/core/api';
import { array, object } from '@/core/forms';
import type { SignUpRecord } from '@/state/profile';

type CompanyValues = {
  competences: Competence[];
  /** What was never typed stays absent. */
  companyName?: string;
  organizationNumber?: string;
  taxCertificate: boolean;
  liabilityInsurance: boolean;
};

export const companyValuesOf = (data: SignUpRecord, competences: readonly Competence[]): CompanyValues => ({
  competences: [...data.competences].flatMap((stored) => competences.find(({ id }) => String(id) === stored) ?? []),
  companyName: data.companyName,
  organizationNumber: data.organizationNumber,
  taxCertificate: false,
  liabilityInsurance: false,
});

export const companySchema = object({
  competences: array().min(1, 'Registration.EMPTY_COMPETENCE'),
});
