import { pageOrigin } from '../page-origin';

/** Of a service that the app's own server keeps for browsers. */
export const hostedAddress = (path: string): string => {
  const origin = process.env.EXPO_PUBLIC_API_URL || pageOrigin || '';
  return `${origin.replace(/\/$/, '')}/hosted/${path}`;
};
