import { createElement } from 'react';
import { View } from 'react-native';
import type { WebPageProps } from './contract';

const fill = { width: '100%', height: '100%', border: 0 };

/** A page of the web inside the app. Its links open in the same place. */
export const WebPage = ({ uri, title, onLoad, style }: WebPageProps) => (
  <View style={style}>{createElement('iframe', { src: uri, title, onLoad, style: fill })}</View>
);
