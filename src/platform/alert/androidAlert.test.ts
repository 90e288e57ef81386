import { Alert } from 'react-native';
import { sendSignal } from '../browser/signals';

const { systemAlert } = jest.requireActual<typeof import('.')>('./index.android.ts');

const native = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const titles = () => native.mock.calls.map(([title]) => title);
const press = (nth: number) => native.mock.calls[nth]?.[2]?.[0]?.onPress?.();

it('keeps an alert until it is answered, through a further one and a visit to another app', () => {
  const answered: string[] = [];
  const ask = (title: string) => systemAlert.show(title, '', [{ text: 'OK', onPress: () => answered.push(title) }]);
  ask('No connection');
  ask('New message');
  expect(titles()).toEqual(['No connection']);
  sendSignal('appState', 'background');
  sendSignal('appState', 'active');
  expect(titles()).toEqual(['No connection', 'No connection']);
  press(1);
  press(0);
  expect(titles().slice(2)).toEqual(['New message']);
  press(2);
  expect(answered).toEqual(['No connection', 'New message']);
  sendSignal('appState', 'active');
  expect(titles()).toHaveLength(3);
});
