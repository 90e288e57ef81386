import { type FileHandle, open } from 'node:fs/promises';

/** A box that describes a video is far smaller; a file that claims more is not read into memory. */
const largestDescription = 32 * 1024 * 1024;

/** The contents of the file's "moov" box and of its last "moof" box, without reading the pictures between them. */
async function readDescriptions(file: FileHandle): Promise<Partial<Record<string, Buffer>>> {
  const found: Record<string, Buffer> = {};
  const head = Buffer.alloc(16);
  let place = 0;
  while ((await file.read(head, 0, 16, place)).bytesRead >= 8) {
    const size = head.readUInt32BE(0) === 1 ? Number(head.readBigUInt64BE(8)) : head.readUInt32BE(0);
    const name = head.toString('latin1', 4, 8);
    if (size < 8 || !/^[\w ]{4}$/.test(name)) break;
    if ((name === 'moov' || name === 'moof') && size <= largestDescription) {
      found[name] = (await file.read(Buffer.alloc(size), 0, size, place)).buffer;
    }
    place += size;
  }
  return found;
}

function boxIn(outer: Buffer | undefined, name: string): Buffer | undefined {
  const place = outer?.indexOf(name, 0, 'latin1') ?? -1;
  return place < 0 ? undefined : outer?.subarray(place + 4);
}

/** Of a "mvhd" or "mdhd" box, whose fields are wider in version 1. */
const clockOf = (box: Buffer) =>
  box[0] === 1
    ? { ticksASecond: box.readUInt32BE(20), ticks: Number(box.readBigUInt64BE(24)) }
    : { ticksASecond: box.readUInt32BE(12), ticks: box.readUInt32BE(16) };

/** Flags say which fields a box holds: the pictures have a length each, or one for all. */
function ticksOfFragment(moof: Buffer | undefined): number {
  const [head, run] = [boxIn(moof, 'tfhd'), boxIn(moof, 'trun')];
  if (!head || !run) return 0;
  const fieldsIn = (box: Buffer, ...flags: number[]) => flags.filter((flag) => box.readUInt32BE(0) & flag).length;
  const pictures = run.readUInt32BE(4);
  if (!fieldsIn(run, 0x100)) {
    return fieldsIn(head, 0x8)
      ? pictures * head.readUInt32BE(8 + 8 * fieldsIn(head, 0x1) + 4 * fieldsIn(head, 0x2))
      : 0;
  }
  const [first, step] = [8 + 4 * fieldsIn(run, 0x1, 0x4), 4 * fieldsIn(run, 0x100, 0x200, 0x400, 0x800)];
  let ticks = 0;
  for (let picture = 0; picture < pictures; picture++) ticks += run.readUInt32BE(first + picture * step);
  return ticks;
}

function secondsIn({ moov, moof }: Partial<Record<string, Buffer>>): number {
  const [movie, track, lastStart] = [boxIn(moov, 'mvhd'), boxIn(moov, 'mdhd'), boxIn(moof, 'tfdt')];
  const whole = movie ? clockOf(movie).ticks / clockOf(movie).ticksASecond : 0;
  if (whole > 0 || !track || !lastStart) return whole;
  // A recorder writes in fragments and never says the whole length: it lies at the last one's end.
  const ticks = lastStart[0] === 1 ? Number(lastStart.readBigUInt64BE(4)) : lastStart.readUInt32BE(4);
  return (ticks + ticksOfFragment(moof)) / clockOf(track).ticksASecond;
}

/** Of an MP4 or QuickTime file; 0 for any other. */
export async function videoMillisOf(path: string): Promise<number> {
  const file = await open(path);
  try {
    const seconds = secondsIn(await readDescriptions(file));
    return Number.isFinite(seconds) ? Math.round(seconds * 1000) : 0;
  } catch (error) {
    if (error instanceof RangeError) return 0;
    throw error;
  } finally {
    await file.close();
  }
}
