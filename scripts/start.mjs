import { install } from './steps/install.mjs';
import { startServer } from './steps/run.mjs';

await install();
// It uses packages, which a first run has only now.
const { buildWeb } = await import('./steps/buildWeb.mjs');

const server = startServer(['--app', await buildWeb(), ...process.argv.slice(2)]);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('close', (code) => process.exit(code ?? 0));
