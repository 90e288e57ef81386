import type { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { startDriver } from '@/platform/driver';
import { defineLocationTask } from '@/platform/location';

// Without the package's index, which brings the foundation of all its native modules along.
const {
  default: register,
}: { default: typeof registerRootComponent } = require('expo/src/launch/registerRootComponent');

// The bundler puts the values in and drops the other branches, so none carries another's code.
const { Root }: { Root: ComponentType } = process.env.EXPO_PUBLIC_GALLERY
  ? require('./gallery/Gallery')
  : process.env.EXPO_PUBLIC_BARE
    ? require('./gallery/BareApp')
    : require('./src/navigator/Start');

startDriver();
defineLocationTask();
register(Root);
