import { Alert } from 'react-native';
import { sendSignal } from '../browser/signals';

const { systemAlert: onAndroid } = jest.requireActual<typeof import('.')>('./index.android.ts');
const { systemAlert: onIphone } = jest.requireActual<typeof import('.')>('./index.ts');

const native = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
const titles = () => native.mock.calls.map(([title]) => title);
const press = (nth: number) => native.mock.calls[nth]?.[2]?.[0]?.onPress?.();

beforeEach(() => native.mockClear());

it('keeps an alert on Android until it is answered, through a further one and a visit to another app', () => {
  const answered: string[] = [];
  const ask = (title: string) => onAndroid.show(title, '', [{ text: 'OK', onPress: () => answered.push(title) }]);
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

it("takes Android's launch screen away for an alert, which would lie behind it", () => {
  document.body.innerHTML = '<div id="launch-screen"></div>';
  native.mockImplementationOnce(() => expect(document.getElementById('launch-screen')).toBeNull());
  onAndroid.show('No connection', '');
  expect(titles()).toEqual(['No connection']);
  press(0);
});

it('lets an alert wait on an iPhone until the person returns to the app', () => {
  sendSignal('appState', 'background');
  onIphone.show('No connection', '');
  expect(titles()).toEqual([]);
  sendSignal('appState', 'active');
  sendSignal('appState', 'inactive');
  expect(titles()).toEqual(['No connection']);
  onIphone.show('New message', '');
  expect(titles()).toEqual(['No connection', 'New message']);
});
