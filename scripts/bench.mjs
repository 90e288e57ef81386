import { findChromium } from './steps/chromium.mjs';
import { install } from './steps/install.mjs';
import { root, run } from './steps/run.mjs';

// `npm run bench -- diary` measures one subject alone.
const wanted = process.argv.slice(2);

await install();
// It uses packages, which a first run has only now.
const { buildWeb } = await import('./steps/buildWeb.mjs');

const env = { CHROMIUM_PATH: await findChromium(), BENCH_APP: process.env.BENCH_APP ?? (await buildWeb()) };
if (wanted.length === 0 || wanted.includes('start')) {
  env.BENCH_BARE_APP = await buildWeb(`${root}dist/bare`, { EXPO_PUBLIC_BARE: '1' });
}

const { ok } = await run(process.execPath, ['--import', 'tsx', 'scripts/bench/main.ts', ...wanted], { env });
process.exit(ok ? 0 : 1);
