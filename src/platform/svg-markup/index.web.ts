import { unstable_createElement as createElement } from 'react-native';
import type { XmlProps } from 'react-native-svg';

/** `xml` goes into the page as it is: never hand it a text that others wrote. */
export const SvgMarkup = ({ xml, ...props }: XmlProps) => {
  const [, rootTag = '', content = ''] = xml?.match(/<svg([^>]*)>([\s\S]*)<\/svg>/) ?? [];
  const attribute = (name: string) => rootTag.match(new RegExp(`\\s${name}="([^"]*)"`))?.[1];
  return createElement('svg', {
    viewBox: attribute('viewBox'),
    fill: attribute('fill'),
    ...props,
    width: props.width ?? attribute('width'),
    height: props.height ?? attribute('height'),
    dangerouslySetInnerHTML: { __html: content },
  });
};
