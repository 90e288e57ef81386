import type { Database } from '../database/database';

/** The outbox. No mail leaves the machine: whoever runs the server reads it in the console. */
export class Mails {
  constructor(
    private readonly database: Database,
    private readonly report: (sentence: string) => void,
  ) {}

  send(to: string, subject: string, text: string): void {
    this.database.records.mails.push({ to, subject, text, sentAt: new Date().toISOString() });
    this.report(`Mail to ${to}: ${subject}. ${text}`);
  }
}
