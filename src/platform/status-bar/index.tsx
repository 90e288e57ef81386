import { createElement } from 'react';
import { StatusBar as NativeStatusBar } from 'react-native';
import type { StatusBarSettings } from './contract';

export type { StatusBarSettings } from './contract';

export const StatusBar = (settings: StatusBarSettings) => createElement(NativeStatusBar, settings);
