import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { startDriver } from '@/platform/driver';

// The bundler puts the value in and drops the other branch, so neither carries the other's code.
const { Root }: { Root: ComponentType } = process.env.EXPO_PUBLIC_GALLERY
  ? require('./gallery/Gallery')
  : require('./src/navigator/Start');

startDriver();
registerRootComponent(Root);
