import { Database } from './database/database';
import { RideHubs } from './families/rides/rideHubs';
import { Analyser } from './hosted/analyser';
import { Documents } from './hosted/documents';
import { FileStorage } from './hosted/fileStorage';
import { Mails } from './hosted/mails';
import { Charges } from './hosted/payment-provider/charges';
import { Push } from './hosted/push';
import { SignedTokens } from './hosted/signedTokens';
import { defaultSettings, type Settings } from './settings';
import { SignIns } from './signIns';

export interface ServiceOptions {
  /** Holds the saved records and the uploaded files; null keeps everything until the process ends. */
  dataFolder: string | null;
  startFresh: boolean;
  /** Receives sentences for the person who runs the server. */
  report: (sentence: string) => void;
}

/** What the routes share. */
export interface Services {
  settings: Settings;
  database: Database;
  signIns: SignIns;
  signedTokens: SignedTokens;
  documents: Documents;
  push: Push;
  analyser: Analyser;
  rideHubs: RideHubs;
  files: FileStorage;
  mails: Mails;
  charges: Charges;
}

export function createServices({ dataFolder, startFresh, report }: ServiceOptions): Services {
  const settings = structuredClone(defaultSettings);
  const file = dataFolder ? `${dataFolder}/database.json` : null;
  const database = new Database({ file, startFresh, report });
  const mails = new Mails(database, report);
  const documents = new Documents(database);
  const push = new Push(database);
  return {
    settings,
    database,
    signIns: new SignIns(database, settings),
    signedTokens: new SignedTokens(database),
    documents,
    push,
    analyser: new Analyser(database, documents, push, settings),
    rideHubs: new RideHubs(database, push),
    files: new FileStorage(dataFolder && `${dataFolder}/files`),
    mails,
    charges: new Charges(database, mails),
  };
}
