import { readDataFile, writeDataFile } from './dataFile';
import { completeAccount } from './people/newAccount';
import type { Account, Role } from './people/records';
import { type Records, seedRecords } from './seed';

const saveDelayMs = 100;

interface DatabaseOptions {
  /** Without a file everything lives in memory only. */
  file: string | null;
  startFresh: boolean;
  report: (sentence: string) => void;
}

/** All records in memory, written to one file soon after each change. */
export class Database {
  records: Records;
  private timer: NodeJS.Timeout | null = null;
  private writing: Promise<void> = Promise.resolve();

  constructor(private readonly options: DatabaseOptions) {
    const { file, startFresh, report } = options;
    const saved = file && !startFresh ? readDataFile(file, report) : null;
    // Data saved by an older version lacks the collections and fields that came later.
    this.records = { ...seedRecords(), ...saved };
    this.records.accounts = this.records.accounts.map(completeAccount);
    if (!saved) this.changed();
  }

  /** Call after any change outside an HTTP request; requests that write do it by themselves. */
  changed(): void {
    if (!this.options.file || this.timer) return;
    this.timer = setTimeout(() => {
      this.save().catch((error: unknown) => this.options.report(`The data could not be saved: ${String(error)}`));
    }, saveDelayMs);
  }

  async close(): Promise<void> {
    if (this.timer) await this.save();
    await this.writing;
  }

  reset(): void {
    this.records = seedRecords();
    this.changed();
  }

  account(id: string): Account | undefined {
    return this.records.accounts.find((account) => account.id === id);
  }

  accountByEmail(role: Role, email: string): Account | undefined {
    const wanted = email.trim().toLowerCase();
    return this.records.accounts.find((account) => account.type === role && account.email.toLowerCase() === wanted);
  }

  private save(): Promise<void> {
    if (this.timer) clearTimeout(this.timer);
    this.timer = null;
    const { file } = this.options;
    if (!file) return Promise.resolve();
    // One write at a time: two would share the file beside.
    const write = () => writeDataFile(file, this.records);
    this.writing = this.writing.then(write, write);
    return this.writing;
  }
}
