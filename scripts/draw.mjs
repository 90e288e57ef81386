import { findChromium } from './steps/chromium.mjs';
import { runTool } from './steps/run.mjs';

const { ok } = await runTool('tsx', ['scripts/drawPictures.ts', ...process.argv.slice(2)], {
  env: { CHROMIUM_PATH: await findChromium() },
});
process.exit(ok ? 0 : 1);
