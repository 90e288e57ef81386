type Size = { width: number; height: number };

export const resize = ({ canvas }: CanvasRenderingContext2D, { width, height }: Size) => {
  // Setting a size wipes the canvas, even the size that it has.
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
};

export const createSurface = (size: Size, settings?: CanvasRenderingContext2DSettings) => {
  const surface = document.createElement('canvas').getContext('2d', { alpha: false, ...settings });
  if (!surface) throw new Error('The page cannot draw.');
  resize(surface, size);
  return surface;
};

/** By how many quarters clockwise a picture is turned. */
export type Quarters = 0 | 1 | 3;

/** The surface becomes as large as the turned picture. */
export const drawTurned = (
  surface: CanvasRenderingContext2D,
  { picture, width, height }: Size & { picture: CanvasImageSource },
  quarters: Quarters,
) => {
  resize(surface, quarters === 0 ? { width, height } : { width: height, height: width });
  surface.setTransform(1, 0, 0, 1, surface.canvas.width / 2, surface.canvas.height / 2);
  surface.rotate((quarters * Math.PI) / 2);
  surface.drawImage(picture, -width / 2, -height / 2);
};
