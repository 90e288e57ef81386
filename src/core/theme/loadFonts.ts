import { loadFontFiles } from '@/platform/fonts';
import { fontFiles } from './font';

/** Texts are drawn in the system's face until the files are there. */
export const loadFonts = () => loadFontFiles(fontFiles);
