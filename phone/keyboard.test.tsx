import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import {
  DeviceEventEmitter,
  Dimensions,
  type FocusEvent,
  type HostInstance,
  Platform,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type ViewStyle,
} from 'react-native';
import { Dialog } from '@/components/dialogs/Dialog';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { ModalHost } from '@/platform/modal-host';

jest.useFakeTimers();

const HEIGHT = 300;

const tell = (event: 'Show' | 'Hide', height: number) => {
  const endCoordinates = { height, screenX: 0, screenY: Dimensions.get('window').height - height, width: 400 };
  const names = Platform.OS === 'android' ? ['Did'] : ['Will', 'Did'];
  act(() => {
    for (const name of names) DeviceEventEmitter.emit(`keyboard${name}${event}`, { endCoordinates });
  });
};

const inScreen: Partial<NavigationProp<ParamListBase>> = { isFocused: () => true, addListener: () => () => undefined };

/** Of a screen above the tab bar. */
const openDialog = () =>
  render(
    <ModalHost>
      <NavigationContext.Provider value={inScreen as NavigationProp<ParamListBase>}>
        <Dialog style={{ zIndex: 7 }}>
          <Text>Name</Text>
        </Dialog>
      </NavigationContext.Provider>
    </ModalHost>,
  );

type DrawnView = { type: unknown; props: { style?: StyleProp<ViewStyle> } };

const liftOfDialog = (millisecondsLater = 2000) => {
  act(() => jest.advanceTimersByTime(millisecondsLater));
  const dialog = screen.UNSAFE_root.find(
    ({ props, type }: DrawnView) => typeof type === 'string' && StyleSheet.flatten(props.style)?.zIndex === 7,
  );
  return StyleSheet.flatten(dialog.props.style).marginBottom;
};

beforeEach(() => TabBarVisibility.onVisibilityChange(true));
afterEach(() => tell('Hide', 0));

test('lifts a dialog above the whole keyboard, though a tab bar stands under it', () => {
  openDialog();
  tell('Show', HEIGHT);
  expect(liftOfDialog()).toBe(HEIGHT);
  tell('Hide', 0);
  expect(liftOfDialog()).toBe(0);
});

test('lifts a dialog whose own field takes over the keyboard', () => {
  tell('Show', HEIGHT);
  openDialog();
  // An iPhone tells once more. Android sees no change.
  if (Platform.OS === 'ios') tell('Show', HEIGHT);
  expect(liftOfDialog()).toBe(HEIGHT);
});

test('leaves a dialog in its place while the keyboard goes', () => {
  tell('Show', HEIGHT);
  openDialog();
  expect(liftOfDialog(100)).toBe(0);
  tell('Hide', 0);
  expect(liftOfDialog()).toBe(0);
});

/** Of 500 points above the window's end, 70 of which a bar takes. */
const openForm = (barHeight: number) => {
  const ref = createRef<ScrollView>();
  const { UNSAFE_root } = render(<KeyboardScrollView ref={ref} barHeight={barHeight} />);
  const form = ref.current as ScrollView;
  const top = Dimensions.get('window').height - 500;
  const measured = { measureInWindow: (answer: (...frame: number[]) => void) => answer(0, top, 400, 430) };
  Object.assign(form, { getNativeScrollRef: () => measured });
  return { form, root: UNSAFE_root };
};

test('a form scrolls on until its last field stands above the bar on the keyboard', () => {
  const { root } = openForm(70);
  tell('Show', HEIGHT);
  const room = root.findAll(({ type, props }: DrawnView) => type === 'View' && props.style !== undefined);
  expect(room.map(({ props }: DrawnView) => props.style)).toEqual([{ height: HEIGHT }]);
});

test('every line of a field stays above the keyboard, also those that are added', () => {
  const { form } = openForm(0);
  const keyboardTop = Dimensions.get('window').height - HEIGHT;
  const field = { y: keyboardTop - 30, height: 140 };
  const measureInWindow = (answer: (...frame: number[]) => void) => answer(0, field.y, 400, field.height);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureInWindow } as HostInstance);
  const places = () => jest.mocked(form.scrollTo).mock.calls.map(([place]) => place);

  tell('Show', HEIGHT);
  expect(places()).toEqual([]);

  tell('Hide', 0);
  form.props.onFocus?.({} as FocusEvent);
  tell('Show', HEIGHT);
  expect(places()).toEqual([{ y: 134 }]);

  form.props.onContentSizeChange?.(400, 900);
  expect(places()).toHaveLength(1);
  field.height += 20;
  form.props.onContentSizeChange?.(400, 920);
  expect(places()).toEqual([{ y: 134 }, { y: 154 }]);
});
