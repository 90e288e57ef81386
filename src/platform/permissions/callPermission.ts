import type { PermissionStatus } from './contract';

/** An iPhone asks for neither. */
export const requestForCalls = async (_kind: 'phoneState' | 'bluetooth'): Promise<PermissionStatus> => 'granted';
