/** Films the clip behind the sign-in anew, with its first picture: `npx tsx scripts/drawLandingVideo.ts`. */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';

const SECONDS = 12;
const FRAME_RATE = 24;
const BITRATE = 560_000;

// Browsers lend their video encoder to pages of a safe address only.
const ADDRESS = 'https://scene.local/';
const encoder = readFileSync(require.resolve('mediabunny').replace(/[^/]+$/, 'mediabunny.min.mjs'), 'utf8');
const scene = readFileSync(join(__dirname, 'pictures/riderAtDawn.js'), 'utf8');
const folder = join(__dirname, '../src/landing/assets');

/** Both run in the page. */
const film = `(async () => {
  const { BufferTarget, CanvasSource, Mp4OutputFormat, Output } = await import('${ADDRESS}encoder.mjs');
  const target = new BufferTarget();
  const output = new Output({ format: new Mp4OutputFormat({ fastStart: 'in-memory' }), target });
  const source = new CanvasSource(canvas, { codec: 'avc', bitrate: ${BITRATE}, keyFrameInterval: 4 });
  output.addVideoTrack(source, { frameRate: ${FRAME_RATE} });
  await output.start();
  for (let frame = 0; frame < ${SECONDS * FRAME_RATE}; frame++) {
    draw(frame / ${SECONDS * FRAME_RATE});
    await source.add(frame / ${FRAME_RATE}, 1 / ${FRAME_RATE});
  }
  await output.finalize();
  return Array.from(new Uint8Array(target.buffer));
})()`;

const firstPicture = `(() => {
  draw(0);
  const small = new OffscreenCanvas(540, 960);
  small.getContext('2d').drawImage(canvas, 0, 0, 540, 960);
  return small.convertToBlob({ type: 'image/jpeg', quality: 0.72 })
    .then((blob) => blob.arrayBuffer())
    .then((bytes) => Array.from(new Uint8Array(bytes)));
})()`;

const run = async () => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const page = await browser.newPage();
  await page.route(`${ADDRESS}**`, (route) =>
    route.request().url().endsWith('.mjs')
      ? route.fulfill({ contentType: 'text/javascript', body: encoder })
      : route.fulfill({ contentType: 'text/html', body: '<body></body>' }),
  );
  await page.goto(ADDRESS);
  await page.addScriptTag({ content: scene });
  writeFileSync(join(folder, 'landing.jpg'), Buffer.from(await page.evaluate<number[]>(firstPicture)));
  writeFileSync(join(folder, 'landing.mp4'), Buffer.from(await page.evaluate<number[]>(film)));
  await browser.close();
};

run();
