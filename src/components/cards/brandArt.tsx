import { colors } from '@/core/theme';
import { Circle, G, Path, Svg, type SvgProps } from '@/platform/svg';

type Props = Omit<SvgProps, 'children'>;

const Visa = (props: Props) => (
  <Svg viewBox="0 0 90 32" fill={colors.white} aria-hidden {...props}>
    <G transform="skewX(-14)">
      <Path d="M0 0h8.5l5 20.5L22.5 0h8.7L17.5 32H8.6z" />
      <Path d="M34.5 0h8v32h-8z" />
      <Path d="M67 1.8 65.5 8.5c-2-1-4.3-1.7-6.8-1.7-2.6 0-4 1-4 2.4 0 3.6 13.3 3.4 13.3 13 0 6-5 10.3-12.6 10.3-3.8 0-7.3-.9-9.6-2.2l1.5-7c2.3 1.5 5.4 2.5 8.2 2.5 2.6 0 4.2-1 4.2-2.6 0-4-13.2-3.6-13.2-12.9C46.5 4.3 51.5 0 59 0c3.2 0 5.9.7 8 1.8z" />
      <Path fillRule="evenodd" d="M82 0h7.5L97 32h-8.2l-1.2-6H77l-3 6h-8.5zM84 9.5 79.5 19.5h6.7z" />
    </G>
  </Svg>
);

const Mastercard = (props: Props) => (
  <Svg viewBox="0 0 48 30" aria-hidden {...props}>
    <Circle cx={15} cy={15} r={15} fill="#EB001B" />
    <Circle cx={33} cy={15} r={15} fill="#F79E1B" />
    <Path d="M24 3a15 15 0 0 1 0 24 15 15 0 0 1 0-24z" fill="#FF5F00" />
  </Svg>
);

/** The drawings of a card's brand: its logo, and the large faint one behind the texts. */
export const brandArt = (brand: string) => {
  if (brand === 'visa') return { Logo: Visa, background: { width: 163, height: 50 } };
  if (brand === 'mastercard') return { Logo: Mastercard, background: { width: 97, height: 46 } };
  return null;
};
