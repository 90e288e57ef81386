import { crc32, deflateSync } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

const size = 256;
const palette = { path: 'fbfcf8', water: 'cfe4ea', meadow: 'eef4e4', field: 'e3eedd', wood: 'd2e4cf' };
const colours = Object.keys(palette);

/** A height between 0 and 1 for each crossing of a grid, the same in all tiles. */
function crossing(column: number, row: number): number {
  const mixed = Math.imul(column, 374_761_393) + Math.imul(row, 668_265_263);
  const stirred = Math.imul(mixed ^ (mixed >>> 13), 1_274_126_177);
  return ((stirred ^ (stirred >>> 16)) >>> 0) / 2 ** 32;
}

const ease = (way: number) => way * way * (3 - 2 * way);
const between = (from: number, to: number, way: number) => from + (to - from) * way;

/** Gentle hills, each about as wide as a cell of the grid. */
function height(x: number, y: number, cell: number): number {
  const column = Math.floor(x / cell);
  const row = Math.floor(y / cell);
  const across = ease(x / cell - column);
  return between(
    between(crossing(column, row), crossing(column + 1, row), across),
    between(crossing(column, row + 1), crossing(column + 1, row + 1), across),
    ease(y / cell - row),
  );
}

const groundAt = (x: number, y: number) => {
  const level = 0.7 * height(x, y, 210) + 0.3 * height(x, y, 60);
  if (level < 0.27) return 'water';
  if (level < 0.47) return 'meadow';
  return level < 0.62 ? 'field' : 'wood';
};

/** Paths run between the high and the low land of hills of their own. */
const isHigh = (x: number, y: number) => height(x + 5000, y, 170) > 0.5;
const isPath = (x: number, y: number) => {
  const side = isHigh(x, y);
  return side !== isHigh(x + 2, y) || side !== isHigh(x, y + 2);
};

function chunk(type: string, content: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(type), content]);
  const framed = Buffer.alloc(named.length + 8);
  framed.writeUInt32BE(content.length);
  named.copy(framed, 4);
  framed.writeUInt32BE(crc32(named), named.length + 4);
  return framed;
}

/** A PNG like real tiles: hundreds of SVG pictures slow a page down, and with it every measurement. */
function drawTile(tileX: number, tileY: number): Buffer {
  const colourAt = (x: number, y: number) => colours.indexOf(isPath(x, y) ? 'path' : groundAt(x, y));
  // Each row begins with the number of its filter, 0.
  const rows = Buffer.alloc(size * (size + 1));
  for (let y = 0; y < size; y += 1) {
    for (let x = 0; x < size; x += 1) {
      rows[y * (size + 1) + 1 + x] = colourAt(tileX * size + x, tileY * size + y);
    }
  }
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    // 256 by 256, eight bits into a palette.
    chunk('IHDR', Buffer.from('00000100000001000803000000', 'hex')),
    chunk('PLTE', Buffer.from(Object.values(palette).join(''), 'hex')),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** A landscape that stands for a map in tests. It shows no real place. */
export async function mapTiles(app: FastifyInstance): Promise<void> {
  app.get<{ Params: { x: string; y: string } }>('/hosted/map/:zoom/:x/:y', async ({ params: { x, y } }, reply) =>
    reply
      .type('image/png')
      .header('cache-control', 'max-age=3600')
      .send(drawTile(Number(x), Number(y))),
  );
}
