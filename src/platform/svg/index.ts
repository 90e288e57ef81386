export {
  Circle,
  ClipPath,
  Defs,
  default as Svg,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  type SvgProps,
  Text as SvgText,
} from 'react-native-svg';
