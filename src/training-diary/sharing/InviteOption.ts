export const InviteOption = { EMAIL: 'EMAIL', PHONE: 'PHONE' } as const;
export type InviteOption = (typeof InviteOption)[keyof typeof InviteOption];
