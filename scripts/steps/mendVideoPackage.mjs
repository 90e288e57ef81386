import { readFile, rename, writeFile } from 'node:fs/promises';
import { root } from './run.mjs';

const INTERFACE = `${root}node_modules/opentok-react-native/src/NativeOpentok.ts`;
const SIZE_OR_SWITCH = /(oldValue|newValue):\s+\| \{[^}]*\}\s+\| boolean;/g;

/**
 * React Native's code generator refuses a union of an object and a boolean, and with it every phone build. The video
 * package (2.33) has two in the type of an event, whose fields cross to JavaScript unchecked whatever they are called.
 */
export const mendVideoPackage = async () => {
  const text = await readFile(INTERFACE, 'utf8');
  const mended = text.replace(SIZE_OR_SWITCH, '$1: Object;');
  if (mended === text) return;
  // A new file: the old one may be a link into a store of packages.
  await writeFile(`${INTERFACE}.new`, mended);
  await rename(`${INTERFACE}.new`, INTERFACE);
};
