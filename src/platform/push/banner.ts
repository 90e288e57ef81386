import { addPageStyle, faces } from '../browser/pageStyle';
import { words } from '../browser/words';
import type { ReceivedPush } from './contract';

const VISIBLE_FOR = 6000;

const STYLE = `
.push-banners { position: fixed; z-index: 2147483000; top: calc(env(safe-area-inset-top) + 8px); left: 50%; translate: -50%;
  width: min(420px, calc(100vw - 16px)); display: grid; gap: 8px; font: 15px/1.35 ${faces.regular} }
.push-banners > div { display: flex; border-radius: 16px; background: #fff; color: #242D30; box-shadow: 0 8px 30px rgba(0,0,0,.22); overflow: hidden;
  animation: push-in .25s ease-out }
.push-banners button { border: 0; background: none; font: inherit; color: inherit; cursor: pointer }
.push-banners button:first-child { flex: 1; min-width: 0; padding: 12px 4px 12px 16px; text-align: left }
.push-banners button:last-child { min-width: 44px; color: #5e6f74; font-size: 20px }
.push-banners strong, .push-banners span { display: block; overflow: hidden; text-overflow: ellipsis }
.push-banners strong { font: 15px/1.35 ${faces.bold} }
.push-banners span { max-height: 2.7em }
@keyframes push-in { from { translate: 0 -120%; opacity: 0 } }
@media (prefers-reduced-motion: reduce) { .push-banners > div { animation: none } }`;

let list: HTMLElement | null = null;

const bannerList = () => {
  if (!list) {
    addPageStyle(STYLE);
    list = document.createElement('div');
    list.className = 'push-banners';
    list.setAttribute('role', 'status');
    document.body.append(list);
  }
  return list;
};

const textElement = (tag: 'strong' | 'span', text: string) => {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
};

/** Lasts until it is pressed, closed or has been in view long enough. */
export const showBanner = ({ title, body }: ReceivedPush, onPress: () => void) => {
  const banner = document.createElement('div');
  const open = document.createElement('button');
  open.append(textElement('strong', title), textElement('span', body));
  open.addEventListener('click', () => {
    banner.remove();
    onPress();
  });
  const close = document.createElement('button');
  close.textContent = '×';
  close.setAttribute('aria-label', words.close);
  close.addEventListener('click', () => banner.remove());
  banner.append(open, close);
  bannerList().append(banner);

  const startTimer = () => {
    if (document.visibilityState === 'hidden') return;
    document.removeEventListener('visibilitychange', startTimer);
    setTimeout(() => banner.remove(), VISIBLE_FOR);
  };
  document.addEventListener('visibilitychange', startTimer);
  startTimer();
};

export const removeBanners = () => list?.replaceChildren();
