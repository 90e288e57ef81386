import { readFile, writeFile } from 'node:fs/promises';
import { root, run, stopWith } from './run.mjs';

const LOCK = `${root}package-lock.json`;
const INSTALLED = `${root}node_modules/.installed-lock`;

const read = (file) => readFile(file, 'utf8').catch(() => '');

/** Installs the packages when the lock file is not the one that was installed last. */
export const install = async () => {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stopWith(`Tovanik needs Node 20.19 or newer; this is ${process.versions.node}. Install a newer one and try again.`);
  }
  const lock = await read(LOCK);
  if (lock === (await read(INSTALLED))) return;
  console.log('Installing packages ...');
  const { ok, output } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { quiet: true });
  if (!ok) {
    const isOffline = /ENOTFOUND|ECONNREFUSED|ETIMEDOUT|EAI_AGAIN|network/i.test(output);
    stopWith(
      isOffline
        ? 'The packages could not be fetched: connect to the internet and run the command again.'
        : `The packages could not be installed:\n${output}`,
    );
  }
  await writeFile(INSTALLED, lock);
};
