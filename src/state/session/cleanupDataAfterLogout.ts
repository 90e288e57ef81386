import { logUnhandled } from '@/core/log';
import { documentDb } from '@/platform/document-db';
import { getStore } from '../getStore';
import { AuthEvents } from './authEvents';
import { sessionServices } from './sessionServices';

export const cleanupDataAfterLogout = () => {
  documentDb.signOut().catch(logUnhandled('BootstrapService'));
  // A start that ends signed out says nothing about who comes next: rides that wait for upload stay.
  sessionServices().stopUploads(getStore().getState().shared.initializing ? 'start' : 'signOut');
  AuthEvents.signedOut.emitEvent();
};
