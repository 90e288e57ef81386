import { FontDisplay, loadAsync } from 'expo-font';
import { fontFiles } from './font';

/** Texts are drawn in the system's face until the files are there. */
export const loadFonts = () =>
  loadAsync(
    Object.fromEntries(Object.entries(fontFiles).map(([name, uri]) => [name, { uri, display: FontDisplay.SWAP }])),
  );
