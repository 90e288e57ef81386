import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { TestWindow } from '@/components/testWindow';
import { TokenStore } from '@/core/api/tokens';
import { i18n } from '@/core/i18n';
import { AuthEvents } from '@/state/session';
import {
  DoubleActionDialog,
  ErrorDialog,
  InfoDialog,
  PromiseDialogProvider,
  promiseDialog,
  SingleActionDialog,
} from '.';

const App = ({ onShown }: { onShown?: () => void }) => {
  useEffect(() => onShown?.(), [onShown]);
  return null;
};

const renderHost = (onShown?: () => void) =>
  render(
    <PromiseDialogProvider>
      <App onShown={onShown} />
    </PromiseDialogProvider>,
    { wrapper: TestWindow },
  );

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

const ask = <Answer,>(call: () => Promise<Answer>) => {
  let answer!: Promise<Answer>;
  act(() => {
    answer = call();
  });
  return answer;
};

type CounterProps = { step: number; onResolve(value: number): void; onReject(error: unknown): void };

const Counter = ({ step, onResolve, onReject }: CounterProps) => {
  const [count, setCount] = useState(0);
  return (
    <>
      <Text role="button" onPress={() => setCount(count + step)}>{`Count ${count}`}</Text>
      <Text role="button" onPress={() => onResolve(count)}>
        Answer
      </Text>
      <Text role="button" onPress={() => onReject(new Error('Refused'))}>
        Refuse
      </Text>
    </>
  );
};

test('shows the dialogs in call order, each with its own answer and its own state', async () => {
  renderHost();
  const answers = ask(() => Promise.all([promiseDialog(Counter, { step: 1 }), promiseDialog(Counter, { step: 5 })]));
  press('Count 0');
  press('Answer');
  press('Count 0');
  press('Answer');
  expect(screen.queryByText('Answer')).toBeNull();
  expect(await answers).toEqual([1, 5]);
});

test('a second press on a dialog that has answered leaves the next one standing', async () => {
  renderHost();
  const first = ask(() => promiseDialog(ErrorDialog, { message: 'First' }));
  const second = ask(() => promiseDialog(SingleActionDialog, { message: 'Second' }));
  const ok = screen.getByRole('button', { name: 'OK' });
  act(() => {
    ok.click();
    ok.click();
  });
  expect(await first).toBe(ErrorDialog.Result.OK);
  expect(screen.queryByText('Second')).not.toBeNull();
  press('Cancel');
  expect(await second).toBe(SingleActionDialog.Result.CANCEL);
});

test('a refusal reaches its caller and the next dialog still comes', async () => {
  renderHost();
  const refused = ask(() => promiseDialog(Counter, { step: 1 }));
  const next = ask(() => promiseDialog(ErrorDialog));
  press('Refuse');
  await expect(refused).rejects.toThrow('Refused');
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(await next).toBe('CANCEL');
});

test('a screen can ask as soon as it stands; without a host a call resolves at once', async () => {
  expect(await promiseDialog(ErrorDialog)).toBeUndefined();
  const { unmount } = renderHost(() => {
    promiseDialog(ErrorDialog, { message: 'Asked at the start' });
  });
  expect(screen.queryByText('Asked at the start')).not.toBeNull();
  unmount();
  expect(await promiseDialog(ErrorDialog)).toBeUndefined();
});

test('the end of the sign-in takes away what is open and what waits', async () => {
  renderHost();
  const answers = ask(() => Promise.all([promiseDialog(Counter, { step: 1 }), promiseDialog(ErrorDialog)]));
  press('Count 0');
  act(() => AuthEvents.signedOut.emitEvent());
  expect(screen.queryByRole('button')).toBeNull();
  expect(await answers).toEqual([undefined, undefined]);
});

test('a failure that comes after the sign-out is told to nobody', async () => {
  renderHost();
  TokenStore.clearTokens();
  expect(await promiseDialog(ErrorDialog)).toBeUndefined();
  const closed = ask(() => promiseDialog(InfoDialog, { message: 'For whoever signs up' }));
  press('OK');
  await closed;
  TokenStore.setTokens({ accessToken: 'a', refreshToken: 'r' });
  const told = ask(() => promiseDialog(ErrorDialog));
  press('OK');
  expect(await told).toBe(ErrorDialog.Result.OK);
});

test('a press beside the box cancels', async () => {
  renderHost();
  const answers = ask(() => Promise.all([promiseDialog(ErrorDialog), promiseDialog(DoubleActionDialog)]));
  const pressBeside = () => {
    const backdrop = screen.getByRole('dialog').querySelector('[aria-hidden=true]');
    if (backdrop) fireEvent.click(backdrop);
  };
  pressBeside();
  pressBeside();
  expect(await answers).toEqual([ErrorDialog.Result.CANCEL, DoubleActionDialog.Result.CANCEL]);
});

test('an error without words of its own speaks the language of the phone', async () => {
  const locale = jest.replaceProperty(i18n, 'locale', 'sv');
  renderHost();
  const closed = ask(() => promiseDialog(ErrorDialog));
  expect(screen.getByRole('dialog', { name: 'Fel' }).textContent).toContain('Ett oväntat fel inträffade.');
  press('OK');
  await closed;
  locale.restore();
});

test.each([
  ['Yes', 1],
  ['No', 2],
  ['Close', 3],
])('%s answers a question of two actions with %s', async (button, answer) => {
  renderHost();
  const given = ask(() => promiseDialog(DoubleActionDialog, { primaryActionText: 'Yes', secondaryActionText: 'No' }));
  press(button);
  expect(await given).toBe(answer);
});
