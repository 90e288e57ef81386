import { WebView } from 'react-native-webview';
import type { WebPageProps } from './contract';

/** A page of the web inside the app. Its links open in the same place. */
export const WebPage = ({ uri, title, onLoad, style }: WebPageProps) => (
  <WebView
    source={{ uri }}
    accessibilityLabel={title}
    onLoad={onLoad}
    setSupportMultipleWindows={false}
    style={style}
  />
);
