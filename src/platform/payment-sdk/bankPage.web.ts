import { openSheet } from '../browser/sheet';
import { words as systemWords } from '../browser/words';
import { element, testPage } from './testPage.web';
import { words } from './words.web';

type Payment = { amount: number; currency: string; payee: string; last4: string };
type BankAnswer = 'approve' | 'fail' | 'cancel';

export const askBank = async ({ amount, currency, payee, last4 }: Payment): Promise<BankAnswer> => {
  const answer = await openSheet<BankAnswer>({
    title: words.bank,
    content: (close) =>
      testPage(
        () => close('approve'),
        element('strong', {}, (amount / 100).toLocaleString(navigator.language, { style: 'currency', currency })),
        element('p', {}, words.question(payee, last4)),
        element('button', {}, words.approve),
      ),
    buttons: { [systemWords.fail]: 'fail', [systemWords.cancel]: 'cancel' },
  });
  return answer ?? 'cancel';
};
