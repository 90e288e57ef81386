import { logUnhandled } from '@/core/log';
import { documentDb } from '@/platform/document-db';
import { getStore } from '../getStore';
import { AuthEvents } from './authEvents';
import { sessionServices } from './sessionServices';

export const cleanupDataAfterLogout = (wasRevoked = false) => {
  documentDb.signOut().catch(logUnhandled('BootstrapService'));
  if (getStore().getState().shared.initializing) sessionServices().stopUploads('start');
  else sessionServices().stopUploads(wasRevoked ? 'revoked' : 'signOut');
  AuthEvents.signedOut.emitEvent();
};
