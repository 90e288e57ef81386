import { randomUUID } from 'node:crypto';
import { createWriteStream } from 'node:fs';
import { mkdir, mkdtemp, rename, rm, stat } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { type Readable, Transform } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { Type } from '@sinclair/typebox';
import { refuse } from '../http/refusal';
import { videoMillisOf } from './videoLength';

const extensions: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/gif': 'gif',
  'image/heic': 'heic',
  'image/svg+xml': 'svg',
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
  'video/webm': 'webm',
  'video/x-m4v': 'm4v',
  'audio/aac': 'aac',
  'audio/mp4': 'm4a',
  'audio/mpeg': 'mp3',
  'audio/webm': 'weba',
  'application/pdf': 'pdf',
};

export const pictureSizeLimit = 10 * 1024 * 1024;
const fileSizeLimit = 2 * 1024 * 1024 * 1024;

/** What the app tells of a file when it asks for a link to store it. */
export const FileAnnouncement = Type.Object({
  fileName: Type.String({ minLength: 1 }),
  contentType: Type.String(),
  fileSize: Type.Number(),
});

export interface Upload {
  content: Readable;
  contentType: string | undefined;
  /** As the sender declares it. */
  size: number;
}

/** Uploaded files, each under a random name that nobody can guess. */
export class FileStorage {
  private readonly links = new Map<string, string>();
  private opened: Promise<string> | null = null;

  constructor(private readonly savedFolder: string | null) {}

  /** Made on first use; a server without saved data uses one that it removes at its end. */
  folder(): Promise<string> {
    this.opened ??= this.savedFolder
      ? mkdir(this.savedFolder, { recursive: true }).then(() => this.savedFolder ?? '')
      : mkdtemp(join(tmpdir(), 'tovanik-files-'));
    return this.opened;
  }

  async savePicture(upload: Upload): Promise<string> {
    if (!upload.contentType?.startsWith('image/')) throw refuse(415, 'NOT_A_PICTURE');
    return this.write(newName(upload.contentType), upload, pictureSizeLimit);
  }

  /** A one-time address for a raw PUT, and the path under which the file can be read after it. */
  createUploadLink(contentType: string): { uploadPath: string; filePath: string } {
    const key = randomUUID();
    const name = newName(contentType);
    this.links.set(key, name);
    return { uploadPath: `/storage/${key}`, filePath: `/files/${name}` };
  }

  async receive(key: string, upload: Upload): Promise<void> {
    const name = this.links.get(key);
    if (!name) throw refuse(403, 'UNKNOWN_UPLOAD_LINK');
    await this.write(name, upload, fileSizeLimit);
    this.links.delete(key);
  }

  async sizeOf(filePath: string): Promise<number | null> {
    const file = join(await this.folder(), basename(filePath));
    return stat(file).then(
      ({ size }) => size,
      () => null,
    );
  }

  async videoMillisOf(filePath: string): Promise<number> {
    return videoMillisOf(join(await this.folder(), basename(filePath)));
  }

  async remove(filePath: string): Promise<void> {
    await rm(join(await this.folder(), basename(filePath)), { force: true });
  }

  async close(): Promise<void> {
    if (!this.savedFolder && this.opened) await rm(await this.opened, { recursive: true, force: true });
  }

  private async write(name: string, { content, size: declaredSize }: Upload, limit: number): Promise<string> {
    // Before the first byte is read: a refusal in mid-stream cuts the connection, and the sender never hears why.
    if (declaredSize > limit) throw refuse(413, 'FILE_TOO_LARGE');
    const file = join(await this.folder(), name);
    let size = 0;
    const limited = new Transform({
      transform(chunk: Buffer, _encoding, done) {
        size += chunk.length;
        done(size > limit ? refuse(413, 'FILE_TOO_LARGE') : null, chunk);
      },
    });
    try {
      await pipeline(content, limited, createWriteStream(`${file}.part`));
      await rename(`${file}.part`, file);
    } catch (error) {
      await rm(`${file}.part`, { force: true });
      throw error;
    }
    return `/files/${name}`;
  }
}

function newName(contentType: string): string {
  const [type = ''] = contentType.split(';');
  return `${randomUUID()}.${extensions[type.trim().toLowerCase()] ?? 'bin'}`;
}
