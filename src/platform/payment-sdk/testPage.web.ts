import { addPageStyle, faces } from '../browser/pageStyle';
import { words } from './words.web';

const STYLE = `
.test-page { display: grid; grid-template-columns: 3fr 2fr; gap: 12px }
.test-page > * { grid-column: 1 / -1; margin: 0 }
.test-page > .half { grid-column: auto }
.test-page mark { padding: 8px 12px; border-radius: 10px; background: #ffe9a8; color: #5c4400; font: 13px/1.4 ${faces.bold}; text-align: center }
.test-page label { font-size: 13px; color: #5e6f74 }
.system-sheet .test-page input { margin-top: 4px; font-size: 17px; text-align: left; color: #242D30 }
.test-page p, .test-page strong { text-align: center }
.test-page strong { font: 28px/1.4 ${faces.bold} }
.test-page [role=alert] { color: #d9001b; font-size: 14px }
.test-page [role=alert]:empty { display: none }
.system-sheet .test-page li button { display: flex; justify-content: space-between; align-items: center; font-size: 14px }
.system-sheet .test-page > button { background: #00795a; color: #fff }
.test-page > button:disabled { opacity: .5 }`;

export const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: NoInfer<Partial<HTMLElementTagNameMap[Tag]>>,
  ...children: (Node | string)[]
) => {
  const node = document.createElement(tag);
  Object.assign(node, properties);
  node.append(...children);
  return node;
};

/** A form that says first of all that it is a test. */
export const testPage = (onSubmit: () => void, ...children: Node[]) => {
  addPageStyle(STYLE);
  const form = element('form', { className: 'test-page' }, element('mark', {}, words.testMark), ...children);
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    onSubmit();
  });
  return form;
};
