import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run, stopWith } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });

/** The browser that the journeys drive: CHROMIUM_PATH, or one on PATH, or Debian's package where it may be installed. */
export const findChromium = async () => {
  const found = process.env.CHROMIUM_PATH || onPath();
  if (found) return found;
  if (process.getuid?.() === 0) {
    console.log('Installing Chromium for the journeys ...');
    await run('apt-get', ['update', '-qq'], { quiet: true });
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], { quiet: true });
  }
  return (
    onPath() ??
    stopWith('The journeys need Chromium: install the package "chromium", or name the program in CHROMIUM_PATH.')
  );
};
