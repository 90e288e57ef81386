/*
 * Starts the server from the command line: it reads the options, builds the server, listens on the
 * local machine and prints the address and the sign-ins. The options are parsed while the module
 * loads, so a wrong one ends the process before any server exists.
 */
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { createServer } from './createServer';
import { expertSignIn, friendSignIn, newTrainerSignIn, riderSignIn, trainerSignIn } from './database/accounts';

const say = (sentence: string) => process.stdout.write(`${sentence}\n`);

/**
 * `parseArgs` knows only strings and booleans, so the port stays text until `listen` converts it.
 */
const options = {
  port: { type: 'string', default: process.env.PORT ?? '4560' },
  data: { type: 'string', default: '.data' },
  app: { type: 'string', default: 'dist/web' },
  reset: { type: 'boolean', default: false },
  test: { type: 'boolean', default: false },
} as const;

const readOptions = () => {
  try {
    return parseArgs({ options }).values;
  } catch {
    say(
      `Tovanik knows these options: ${Object.keys(options)
        .map((name) => `--${name}`)
        .join(', ')}.`,
    );
    // `process.exit` never returns, so the type of `values` has no undefined case.
    process.exit(1);
  }
};

const values = readOptions();

async function start(): Promise<void> {
  const webAppFolder = resolve(values.app);
  const hasWebApp = existsSync(`${webAppFolder}/index.html`);

  // With `--test` there is no data folder, whatever `--data` says, and `report` is silent.
  const server = await createServer({
    dataFolder: values.test ? null : resolve(values.data),
    startFresh: values.reset,
    withTestControls: values.test,
    webAppFolder: hasWebApp ? webAppFolder : null,
    report: values.test ? () => {} : say,
  });
  // `once` removes the handler after the first signal, so a second Ctrl+C ends the process even if
  // `close` hangs.
  const stop = () => {
    server.close().then(
      () => process.exit(0),
      (error: unknown) => {
        say(`The server did not stop cleanly: ${String(error)}`);
        process.exit(1);
      },
    );
  };
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);

  const address = await server.listen({ host: '127.0.0.1', port: Number(values.port) });
  say(`${hasWebApp ? 'Tovanik' : 'The server, without the app,'} runs at ${address}`);
  for (const { role, email, password } of [riderSignIn, friendSignIn, trainerSignIn, newTrainerSignIn, expertSignIn])
    say(`${role}: ${email}, password ${password}`);
}

start().catch((error: unknown) => {
  const isTaken = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
  say(isTaken ? `Port ${values.port} is in use: stop what runs there, or choose another with --port.` : String(error));
  process.exit(1);
});
