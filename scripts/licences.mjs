import { root, runTool, stopWith } from './steps/run.mjs';
import { writeLicences } from './steps/writeLicences.mjs';

// `node scripts/licences.mjs android` writes those of a phone's app; the web app's come with its build.
const [platform] = process.argv.slice(2);
const folder = `${root}dist/${platform}`;

const args = ['export', '--platform', platform, '--no-bytecode', '--source-maps', '--output-dir', folder];
const { ok, output } = await runTool('expo', args, { quiet: true });
if (!ok) stopWith(output);
await writeLicences(folder);
console.log(`${folder}/licences.txt`);
