export { Circle, ClipPath, Defs, default as Svg, G, Path, Rect, type SvgProps } from 'react-native-svg';
