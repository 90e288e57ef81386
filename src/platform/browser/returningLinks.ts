import { sendSignal } from './signals';

let tabs: BroadcastChannel | undefined;

/**
 * A page in another tab has no way to open the app's own links. One of our own origin hands its link over here, and
 * closes when it is answered.
 */
export const hearReturningLinks = () => {
  tabs ??= new BroadcastChannel('returning-links');
  tabs.onmessage = ({ data }: MessageEvent<{ url?: unknown }>) => {
    if (typeof data.url !== 'string') return;
    sendSignal('url', { url: data.url });
    tabs?.postMessage({});
  };
};
