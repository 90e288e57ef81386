export type PathElement = SVGPathElement;

/** Gives a drawn path another outline without drawing its component again. */
export const reshapePath = (path: PathElement | null | undefined, d: string) => path?.setAttribute('d', d);
