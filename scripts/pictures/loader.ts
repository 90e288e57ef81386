import type { Page } from '@playwright/test';
import { applyPalette, GIFEncoder, quantize } from 'gifenc';
import { colors } from '../../src/core/theme/colors';

const SIZE = 180;
const FRAMES = 36;
const FRAME_MILLISECONDS = 40;

/** A horseshoe, like the O of the logo, that turns once a round and rests a moment. */
export const drawLoader = async (page: Page) => {
  const gif = GIFEncoder();
  for (let frame = 0; frame < FRAMES; frame++) {
    const pixels = Uint8Array.from(
      await page.evaluate(paintFrame, { size: SIZE, turn: eased(frame / FRAMES), colors }),
    );
    const palette = quantize(pixels, 32, { format: 'rgba4444', oneBitAlpha: true });
    const transparentIndex = palette.findIndex(([, , , alpha]) => alpha === 0);
    gif.writeFrame(applyPalette(pixels, palette, 'rgba4444'), SIZE, SIZE, {
      palette,
      transparent: transparentIndex >= 0,
      transparentIndex,
      delay: FRAME_MILLISECONDS,
      dispose: 2,
    });
  }
  gif.finish();
  return gif.bytes();
};

const eased = (part: number) => part - Math.sin(2 * Math.PI * part) / (2 * Math.PI) / 1.3;

type Frame = { size: number; turn: number; colors: { tovanikGreen: string; white: string } };

/** Runs in the browser's page. */
const paintFrame = ({ size, turn, colors }: Frame) => {
  const canvas = document.createElement('canvas');
  canvas.width = size;
  canvas.height = size;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser has no canvas.');
  const radius = size * 0.37;
  const slot = 0.36;
  context.translate(size / 2, size / 2);
  context.rotate(2 * Math.PI * turn + Math.PI / 2);
  context.lineCap = 'round';
  context.lineWidth = size * 0.17;
  context.strokeStyle = colors.tovanikGreen;
  context.beginPath();
  context.arc(0, 0, radius, slot + 0.2, 2 * Math.PI - slot - 0.2);
  context.stroke();
  context.fillStyle = colors.white;
  for (let nail = 0; nail < 7; nail++) {
    const angle = Math.PI + (nail - 3) * 0.62;
    context.beginPath();
    context.arc(radius * Math.cos(angle), radius * Math.sin(angle), size * 0.022, 0, 2 * Math.PI);
    context.fill();
  }
  return [...context.getImageData(0, 0, size, size).data];
};
