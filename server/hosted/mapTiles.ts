import { crc32, deflateSync } from 'node:zlib';
import type { FastifyInstance } from 'fastify';

const size = 256;
const fieldSize = 64;
/** The first is that of the paths between the fields. */
const palette = ['f8faf5', 'e6f0e2', 'dcebd8', 'eef3e4', 'e2eddf', 'd5e6d3'];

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
  const colourAt = (x: number, y: number) => {
    if (x % fieldSize < 2 || y % fieldSize < 2) return 0;
    const field = tileX * 7 + tileY * 13 + Math.floor(x / fieldSize) * 29 + Math.floor(y / fieldSize) * 53;
    return 1 + (Math.abs(Math.round(1000 * Math.sin(field))) % (palette.length - 1));
  };
  // Each row begins with the number of its filter, 0.
  const rows = Buffer.alloc(size * (size + 1));
  for (let y = 0; y < size; y += 1) {
    for (let x = 0; x < size; x += 1) rows[y * (size + 1) + 1 + x] = colourAt(x, y);
  }
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    // 256 by 256, eight bits into a palette.
    chunk('IHDR', Buffer.from('00000100000001000803000000', 'hex')),
    chunk('PLTE', Buffer.from(palette.join(''), 'hex')),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** Fields that stand for a map in tests. They show no real place. */
export async function mapTiles(app: FastifyInstance): Promise<void> {
  app.get<{ Params: { x: string; y: string } }>('/hosted/map/:zoom/:x/:y', async ({ params: { x, y } }, reply) =>
    reply
      .type('image/png')
      .header('cache-control', 'max-age=3600')
      .send(drawTile(Number(x), Number(y))),
  );
}
