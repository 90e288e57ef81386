import { note } from '../browser/journal';
import { addPageStyle, faces } from '../browser/pageStyle';

const SHOWN_MS = 3500;

const STYLE = `
.system-notice { position: fixed; z-index: 10000; left: 50%; bottom: 96px; transform: translateX(-50%); width: max-content;
  max-width: 80vw; padding: 12px 20px; border-radius: 22px; font: 14px/1.4 ${faces.regular}; color: #fff;
  background: #242D30; pointer-events: none }`;

/** Android's short notice over the app, which goes by itself. */
export const showSystemNotice = (text: string) => {
  note('notice', text);
  addPageStyle(STYLE);
  const notice = document.createElement('div');
  notice.className = 'system-notice';
  notice.setAttribute('role', 'alert');
  notice.textContent = text;
  document.body.append(notice);
  setTimeout(() => notice.remove(), SHOWN_MS);
};
