import { addPageStyle, faces } from './pageStyle';

const STYLE = `
.system-sheet { border: 0; border-radius: 14px; padding: 20px; width: min(340px, 88vw); box-sizing: border-box;
  font: 16px/1.4 ${faces.regular}; color: #242D30; background: #fff; box-shadow: 0 12px 40px rgba(0,0,0,.25) }
.system-sheet::backdrop { background: rgba(0,0,0,.4) }
.system-sheet h2 { font: 17px/1.4 ${faces.bold}; margin: 0 0 14px; text-align: center }
.system-sheet footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 16px }
.system-sheet button { border: 0; border-radius: 22px; min-height: 44px; padding: 0 18px; background: none; font: 16px/1.4 ${faces.bold};
  color: #00795a; cursor: pointer }
.system-sheet button:hover, .system-sheet button:focus-visible { background: #edf7f6 }
.system-sheet ul { list-style: none; margin: 0; padding: 0 }
.system-sheet li button { width: 100%; border-radius: 10px; padding: 8px 12px; text-align: left; color: inherit; font-family: ${faces.regular} }
.system-sheet small { display: block; color: #5e6f74 }
.system-sheet input { width: 100%; box-sizing: border-box; min-height: 48px; padding: 0 12px; border: 1px solid #d5f0ec; border-radius: 10px;
  font: 20px/1 ${faces.bold}; color: inherit; text-align: center; accent-color: #00795a }`;

type Sheet<Answer> = {
  title: string;
  content: HTMLElement | ((close: (answer: Answer) => void) => HTMLElement);
  buttons: Record<string, Answer>;
  /** Takes it away unanswered. */
  signal?: AbortSignal;
};

/** What a phone's own system would open over the app. Null when it is left by Escape. */
export const openSheet = <Answer>({ title, content, buttons, signal }: Sheet<Answer>): Promise<Answer | null> =>
  new Promise((resolve) => {
    addPageStyle(STYLE);
    const dialog = document.createElement('dialog');
    dialog.className = 'system-sheet';
    dialog.setAttribute('aria-label', title);
    const heading = document.createElement('h2');
    heading.textContent = title;
    const footer = document.createElement('footer');
    const close = (answer: Answer | null) => {
      dialog.close();
      dialog.remove();
      resolve(answer);
    };
    for (const [text, answer] of Object.entries(buttons)) {
      const button = document.createElement('button');
      button.textContent = text;
      button.addEventListener('click', () => close(answer));
      footer.append(button);
    }
    dialog.append(heading, typeof content === 'function' ? content(close) : content, footer);
    dialog.addEventListener('cancel', () => close(null));
    signal?.addEventListener('abort', () => close(null));
    document.body.append(dialog);
    dialog.showModal();
  });
