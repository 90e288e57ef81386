import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_400Regular_Italic } from '@expo-google-fonts/figtree/400Regular_Italic';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { loadFontFiles } from '@/platform/fonts';

export const font = {
  xxSmall: 10,
  xSmall: 12,
  small: 14,
  normal: 15,
  xNormal: 16,
  large: 17,
  semiXLarge: 18,
  xLarge: 22,
  semiXXLarge: 24,
  xxLarge: 34,

  REGULAR: 'Nexa-Regular',
  BOLD: 'Nexa-Bold',
  ITALIC: 'Nexa-RegularItalic',
} as const;

const fontFiles = {
  [font.REGULAR]: Figtree_400Regular,
  [font.BOLD]: Figtree_700Bold,
  [font.ITALIC]: Figtree_400Regular_Italic,
};

/** Texts are drawn in the system's face until the files are there. */
export const loadFonts = () => loadFontFiles(fontFiles);
