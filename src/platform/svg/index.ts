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
} from 'react-native-svg';
