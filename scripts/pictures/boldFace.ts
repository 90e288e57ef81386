import { readFileSync } from 'node:fs';

const bold = readFileSync(require.resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf'), 'base64');

/** Gives a drawing the app's bold letters, as the family "Bold". */
export const boldFace = `<style>@font-face { font-family: Bold; src: url(data:font/ttf;base64,${bold}) }</style>`;
