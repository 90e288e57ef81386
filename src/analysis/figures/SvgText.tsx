import { memo, useId, useMemo } from 'react';
import type { SvgProps } from '@/platform/svg';
import { SvgMarkup } from '@/platform/svg-markup';

export type FigureProps = Pick<SvgProps, 'width' | 'height' | 'style'>;

const ID_OR_REFERENCE = /(\sid="|url\(#|href="#)([^")]+)/g;

/** Draws SVG text, fitted into its width and height. What a figure shows stands in words beside it. */
export const SvgText = memo(({ xml, ...props }: FigureProps & { xml: string; viewBox?: string }) => {
  // A page has one set of ids: without its own, a figure would be cut by the clip of the first of its kind.
  const suffix = useId().replace(/\W/g, '');
  const ownXml = useMemo(() => xml.replace(ID_OR_REFERENCE, `$1$2-${suffix}`), [xml, suffix]);
  return <SvgMarkup xml={ownXml} aria-hidden {...props} />;
});
