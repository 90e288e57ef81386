export { SvgXml as SvgMarkup } from 'react-native-svg';
