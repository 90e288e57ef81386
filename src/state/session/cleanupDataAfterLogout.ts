import { logUnhandled } from '@/core/log';
import { documentDb } from '@/platform/document-db';
import { getStore } from '../getStore';
import { AuthEvents } from './authEvents';
import { sessionServices } from './sessionServices';

export const cleanupDataAfterLogout = (wasRevoked = false) => {
  documentDb.signOut().catch(logUnhandled('BootstrapService'));
  const { stopUploads, forgetPushUser } = sessionServices();
  if (getStore().getState().shared.initializing) stopUploads('start');
  else if (wasRevoked) stopUploads('revoked');
  else {
    stopUploads('signOut');
    forgetPushUser();
  }
  AuthEvents.signedOut.emitEvent();
};
