import type { DocumentData } from '../../hosted/protocol';

interface Mail {
  to: string;
  subject: string;
  text: string;
  sentAt: string;
}

export interface PushDevice {
  id: string;
  optedIn: boolean;
  tags: Record<string, string>;
}

export interface HostedRecords {
  /** Key that signs the tokens of the hosted services. */
  signingKey: string;
  /** The hosted document database: documents by id, by the path of their collection. */
  documents: Record<string, Record<string, DocumentData>>;
  devices: PushDevice[];
  mails: Mail[];
}
