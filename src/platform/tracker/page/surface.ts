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
