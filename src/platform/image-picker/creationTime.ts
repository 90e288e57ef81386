/** Gives fewer bytes where the file ends. */
type ReadBytes = (offset: number, length: number) => Promise<Uint8Array>;

const CLOCK_START = Date.UTC(1904, 0, 1);
/** A file of another kind can look like an endless row of tiny boxes. */
const MOST_BOXES = 64;

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
const longAt = (view: DataView, offset: number) => view.getUint32(offset) * 2 ** 32 + view.getUint32(offset + 4);

/** Where the content of the first such box from `start` on begins. */
const findBox = async (read: ReadBytes, name: string, start: number) => {
  let offset = start;
  for (let box = 0; box < MOST_BOXES; box++) {
    const head = await read(offset, 16);
    if (head.length < 16) break;
    const view = viewOf(head);
    const isLong = view.getUint32(0) === 1;
    if (String.fromCharCode(...head.subarray(4, 8)) === name) return offset + (isLong ? 16 : 8);
    const size = isLong ? longAt(view, 8) : view.getUint32(0);
    if (size < 8) break;
    offset += size;
  }
  return undefined;
};

/** When an MP4 or QuickTime video was made, from its header alone. Nothing for a file that doesn't tell. */
export const readCreationTime = async (read: ReadBytes): Promise<string | undefined> => {
  try {
    const movie = await findBox(read, 'moov', 0);
    const header = movie && (await findBox(read, 'mvhd', movie));
    if (!header) return undefined;
    const view = viewOf(await read(header, 12));
    const seconds = view.getUint8(0) === 1 ? longAt(view, 4) : view.getUint32(4);
    return new Date(CLOCK_START + seconds * 1000).toISOString();
  } catch {
    // A damaged header costs the date, not the video.
    return undefined;
  }
};
