import { useLayoutEffect, useRef } from 'react';
import { note } from '../browser/journal';
import type { StatusBarSettings } from './contract';
import { createStatusBarStack } from './statusBarStack';

export type { StatusBarSettings } from './contract';

const themeColor = document.querySelector<HTMLMetaElement>('meta[name=theme-color]');
const ownColor = themeColor?.content ?? '';

/** A browser on a phone colours its own bar like the page's theme and picks the glyphs to fit. */
const stack = createStatusBarStack((settings) => {
  note('statusBar', settings);
  if (!themeColor) return;
  if (settings.hidden) themeColor.content = '#000000';
  else themeColor.content = settings.barStyle === 'dark-content' ? '#ffffff' : ownColor;
});

export const StatusBar = ({ barStyle, hidden, backgroundColor, translucent }: StatusBarSettings) => {
  const entry = useRef<ReturnType<typeof stack.push>>(null);
  useLayoutEffect(() => {
    const settings = defined({ barStyle, hidden, backgroundColor, translucent });
    if (entry.current) entry.current.change(settings);
    else entry.current = stack.push(settings);
  }, [barStyle, hidden, backgroundColor, translucent]);
  useLayoutEffect(
    () => () => {
      entry.current?.remove();
      entry.current = null;
    },
    [],
  );
  return null;
};

const defined = (settings: StatusBarSettings): StatusBarSettings =>
  Object.fromEntries(Object.entries(settings).filter(([, value]) => value !== undefined));
