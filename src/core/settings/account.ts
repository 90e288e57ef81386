import { UserRole } from './constants';

/** The user name of the password grant: one account per role and e-mail. */
export const buildLogin = (role: UserRole, email: string): string => `${role}_${email}`;

/** Capitals make no other address. */
export const isSameEmail = (one: string | null | undefined, other: string | null | undefined) =>
  one?.toLowerCase() === other?.toLowerCase();

export const userType = (profileState: { data?: { type?: string } | null }): UserRole | undefined => {
  if (!profileState.data) return undefined;
  const { type } = profileState.data;
  if (type === UserRole.TRAINER || type === UserRole.RIDER) return type;
  throw new Error("Can't recognise trainer type!");
};
