import { assetAddress } from '../browser/assetAddress';
import { fontAddresses } from '../browser/fontAddresses';

const load = async (name: string, file: number) => {
  const font = new FontFace(name, `url(${assetAddress(file)})`, { display: 'swap' });
  fontAddresses.set(name, assetAddress(file));
  document.fonts.add(font);
  await font.load();
};

/** Each file as `require` gives it, by the name that styles use. */
export const loadFontFiles = async (files: Record<string, number>) => {
  await Promise.all(Object.entries(files).map(([name, file]) => load(name, file)));
};
