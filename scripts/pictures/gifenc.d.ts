/** The package brings no types of its own. */
declare module 'gifenc' {
  type Palette = number[][];
  type Format = 'rgb565' | 'rgb444' | 'rgba4444';

  interface Frame {
    palette: Palette;
    transparent: boolean;
    transparentIndex: number;
    delay: number;
    dispose: number;
  }

  interface Encoder {
    writeFrame(pixels: Uint8Array, width: number, height: number, frame: Frame): void;
    finish(): void;
    bytes(): Uint8Array;
  }

  export function GIFEncoder(): Encoder;
  export function quantize(
    pixels: Uint8Array,
    colors: number,
    options: { format: Format; oneBitAlpha: boolean },
  ): Palette;
  export function applyPalette(pixels: Uint8Array, palette: Palette, format: Format): Uint8Array;
}
