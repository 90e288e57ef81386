export const OkOrCancel = { OK: 'OK', CANCEL: 'CANCEL' } as const;

export type OkOrCancelAnswer = (typeof OkOrCancel)[keyof typeof OkOrCancel];
