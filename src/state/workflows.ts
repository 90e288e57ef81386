import { serverRequests } from '@/core/store';
import { signInAndOut } from './session/signInWorkflow';

/** Started with the store, in this order, and running as long as it. */
export const workflows = [serverRequests, signInAndOut];
