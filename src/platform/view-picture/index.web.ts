import { fontAddresses } from '../browser/fontAddresses';
import { PICTURE_DENSITY } from '../picture-file/contract';
import type { CaptureView, CaptureViewAtSize } from './contract';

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

const prepare = async (view: unknown) => {
  if (!(view instanceof HTMLElement)) throw new Error('The view is not on the page.');
  const [painter, fontEmbedCSS] = await Promise.all([import('html-to-image'), carryFonts()]);
  return { element: view, painter, fontEmbedCSS };
};

export const captureView: CaptureView = async (view) => {
  const { element, painter, fontEmbedCSS } = await prepare(view);
  const picture = await painter.toBlob(element, { fontEmbedCSS, pixelRatio: PICTURE_DENSITY });
  if (!picture) throw new Error('The browser drew no picture.');
  return `${URL.createObjectURL(picture)}#file.png`;
};

export const captureViewAtSize: CaptureViewAtSize = async (view, { width, height }) => {
  const { element, painter, fontEmbedCSS } = await prepare(view);
  return painter.toPng(element, { fontEmbedCSS, pixelRatio: 1, canvasWidth: width, canvasHeight: height });
};
