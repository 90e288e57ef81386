import { fontAddresses } from '../browser/fontAddresses';
import { PICTURE_DENSITY } from '../picture-file/contract';
import type { CaptureView } from './contract';

const readAsDataUrl = async (address: string) => {
  const file = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
};

/** The picture is drawn apart from the page, and knows only the fonts that it carries. */
const carryFonts = async () => {
  const faces = [...fontAddresses].map(
    async ([family, address]) => `@font-face { font-family: "${family}"; src: url(${await readAsDataUrl(address)}) }`,
  );
  return (await Promise.all(faces)).join('\n');
};

export const captureView: CaptureView = async (view) => {
  if (!(view instanceof HTMLElement)) throw new Error('The view is not on the page.');
  const [{ toBlob }, fontEmbedCSS] = await Promise.all([import('html-to-image'), carryFonts()]);
  const picture = await toBlob(view, { fontEmbedCSS, pixelRatio: PICTURE_DENSITY });
  if (!picture) throw new Error('The browser drew no picture.');
  return `${URL.createObjectURL(picture)}#file.png`;
};
