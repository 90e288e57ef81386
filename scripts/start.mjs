import { spawn } from 'node:child_process';
import { install } from './steps/install.mjs';
import { root } from './steps/run.mjs';

await install();
// It uses packages, which a first run has only now.
const { buildWeb } = await import('./steps/buildWeb.mjs');
const app = await buildWeb();

const server = spawn(
  process.execPath,
  ['--import', 'tsx', `${root}server/main.ts`, '--app', app, ...process.argv.slice(2)],
  { cwd: root, stdio: 'inherit' },
);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('close', (code) => process.exit(code ?? 0));
