import { WebView } from 'react-native-webview';
import type { WebPageProps } from './contract';

/**
 * An iPhone's usual one, without which the package stops a page as soon as the finger leaves it. It stands here as a
 * number because Android's side of the package can't read the word "normal".
 */
const DECELERATION_RATE = 0.998;

/** A page of the web inside the app. Its links open in the same place. */
export const WebPage = ({ uri, title, onLoad, style }: WebPageProps) => (
  <WebView
    source={{ uri }}
    accessibilityLabel={title}
    onLoad={onLoad}
    setSupportMultipleWindows={false}
    decelerationRate={DECELERATION_RATE}
    style={style}
  />
);
