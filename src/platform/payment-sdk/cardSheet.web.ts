import { openSheet } from '../browser/sheet';
import { words as systemWords } from '../browser/words';
import { errorOf } from './provider.web';
import { element, testPage } from './testPage.web';
import { words } from './words.web';

export type TestCard = { number: string; kind: 'accepted' | 'secure' | 'declined' };
type SaveCard = (card: { number: string; expiry: string; cvc: string }) => Promise<unknown>;
type SheetAnswer = 'saved' | 'fail' | 'cancel';

const inGroups = (text: string, size: number, between: string) =>
  text.match(new RegExp(`\\d{1,${size}}`, 'g'))?.join(between) ?? '';

/** The browser is not to offer a real card here. */
const digitField = (maxLength: number, format: (digits: string) => string) => {
  const input = element('input', { inputMode: 'numeric', autocomplete: 'off', maxLength, required: true });
  input.addEventListener('input', () => {
    const isAtEnd = input.selectionStart === input.value.length;
    if (isAtEnd) input.value = format(input.value.replace(/\D/g, ''));
  });
  return input;
};

const cardForm = (testCards: TestCard[], save: SaveCard, onSaved: () => void) => {
  const number = digitField(19, (digits) => inGroups(digits, 4, ' '));
  const expiry = digitField(5, (digits) => inGroups(digits, 2, '/'));
  const cvc = digitField(3, (digits) => digits);
  const refusal = element('p', { role: 'alert' });
  const saveButton = element('button', {}, words.save);

  const offer = (card: TestCard) => {
    const shown = inGroups(card.number, 4, ' ');
    const onclick = () => {
      number.value = shown;
      expiry.value = `12/${(new Date().getFullYear() + 3) % 100}`;
      cvc.value = '123';
      refusal.textContent = '';
    };
    const end = element('small', {}, `•••• ${card.number.slice(-4)}`);
    return element('li', {}, element('button', { type: 'button', onclick }, words[card.kind], end));
  };

  const submit = () => {
    saveButton.disabled = true;
    refusal.textContent = '';
    save({ number: number.value, expiry: expiry.value, cvc: cvc.value }).then(onSaved, (failure: unknown) => {
      refusal.textContent = errorOf(failure).message;
      saveButton.disabled = false;
    });
  };

  return testPage(
    submit,
    element('label', {}, words.number, number),
    element('label', { className: 'half' }, words.expiry, expiry),
    element('label', { className: 'half' }, words.cvc, cvc),
    element('div', {}, element('small', {}, words.testCards), element('ul', {}, ...testCards.map(offer))),
    refusal,
    saveButton,
  );
};

/** Stays open with the reason while the card is refused. */
export const askForCard = (testCards: TestCard[], save: SaveCard) =>
  openSheet<SheetAnswer>({
    title: words.addCard,
    content: (close) => cardForm(testCards, save, () => close('saved')),
    buttons: { [systemWords.fail]: 'fail', [systemWords.cancel]: 'cancel' },
  });
