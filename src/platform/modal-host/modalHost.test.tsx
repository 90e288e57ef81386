import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Animated, Pressable, Text, TextInput } from 'react-native';
import { endDoubleClick, Modal, ModalHost } from '.';

const events: string[] = [];

const Opener = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)}>
        <Text>Open</Text>
      </Pressable>
      {isOpen && (
        <Modal
          onRequestClose={() => setOpen(false)}
          onWillOpen={() => events.push('open')}
          onWillClose={() => events.push('close')}
        >
          <Pressable role="button">
            <Text>First</Text>
          </Pressable>
          <Pressable role="button">
            <Text>Last</Text>
          </Pressable>
        </Modal>
      )}
    </>
  );
};

const button = (name: string) => screen.getByRole('button', { name });

const focus = (name: string) => act(() => button(name).focus());

/** The test build of the animations ends them at once; this one ends them when told. */
const holdAnimations = () => {
  const running: Animated.EndCallback[] = [];
  jest.spyOn(Animated, 'timing').mockReturnValue({
    start: (onEnd) => onEnd && running.push(onEnd),
    stop: () => undefined,
    reset: () => undefined,
  });
  return () => act(() => running.pop()?.({ finished: true }));
};

beforeEach(() => {
  events.length = 0;
});
afterEach(() => jest.restoreAllMocks());

const renderOpened = () => {
  render(
    <ModalHost>
      <Opener />
    </ModalHost>,
  );
  focus('Open');
  fireEvent.click(button('Open'));
};

test('the back button closes it; its content stays drawn until it has faded out', () => {
  const endAnimation = holdAnimations();
  renderOpened();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(events).toEqual(['open', 'close']);
  expect(screen.queryByText('First')).not.toBeNull();
  endAnimation();
  expect(screen.queryByText('First')).toBeNull();
});

test('what a screen asks is answered as by the back button when another screen comes to the front', async () => {
  const { Navigator, Screen } = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<{ invoice: undefined; feed: undefined }>();
  await act(async () =>
    render(
      <ModalHost>
        <NavigationContainer ref={navigation}>
          <Navigator>
            <Screen name="invoice" component={Opener} />
            <Screen name="feed">{() => null}</Screen>
          </Navigator>
        </NavigationContainer>
      </ModalHost>,
    ),
  );
  fireEvent.click(button('Open'));
  await act(async () => navigation.navigate('feed'));
  expect(screen.queryByText('First')).toBeNull();
  await act(async () => navigation.goBack());
  expect(screen.queryByText('Open')).not.toBeNull();
  expect(events).toEqual(['open', 'close']);
});

test('a double click that begins in it does not reach what lies under it', () => {
  renderOpened();
  fireEvent.click(button('First'), { detail: 1 });
  fireEvent.keyDown(document.body, { key: 'Escape' });
  fireEvent.click(button('Open'), { detail: 2 });
  expect(events).toEqual(['open', 'close']);
  fireEvent.click(button('Open'), { detail: 1 });
  expect(events).toEqual(['open', 'close', 'open']);
});

test('the second half of the double click that opened it presses nothing in it', () => {
  renderOpened();
  const pressed = jest.fn();
  button('First').addEventListener('click', pressed);
  fireEvent.click(button('First'), { detail: 2 });
  expect(pressed).not.toHaveBeenCalled();
  fireEvent.click(button('First'), { detail: 1 });
  expect(pressed).toHaveBeenCalledTimes(1);
});

test('the second half of the double click that brought another screen presses nothing on it', () => {
  const pressed = jest.fn();
  render(
    <ModalHost>
      <Pressable role="button" onPress={pressed}>
        <Text>Add</Text>
      </Pressable>
    </ModalHost>,
  );
  fireEvent.click(document.body, { detail: 1 });
  endDoubleClick();
  fireEvent.click(button('Add'), { detail: 2 });
  expect(pressed).not.toHaveBeenCalled();
  fireEvent.click(button('Add'), { detail: 1 });
  fireEvent.click(button('Add'), { detail: 2 });
  expect(pressed).toHaveBeenCalledTimes(2);
});

test('the keyboard stays inside while it is open and returns to where it was', () => {
  renderOpened();
  expect(screen.getByRole('dialog').contains(document.activeElement)).toBe(true);
  focus('Last');
  fireEvent.keyDown(button('Last'), { key: 'Tab' });
  expect(document.activeElement).toBe(button('First'));
  fireEvent.keyDown(button('First'), { key: 'Tab', shiftKey: true });
  expect(document.activeElement).toBe(button('Last'));
  fireEvent.keyDown(button('Last'), { key: 'Escape' });
  expect(document.activeElement).toBe(button('Open'));
});

test('a text field keeps neither Tab nor Escape from it', () => {
  const close = jest.fn();
  render(
    <ModalHost>
      <Modal onRequestClose={close}>
        <Pressable role="button">
          <Text>First</Text>
        </Pressable>
        <TextInput autoFocus />
      </Modal>
    </ModalHost>,
  );
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Tab' });
  expect(document.activeElement).toBe(button('First'));
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Escape' });
  expect(close).toHaveBeenCalledTimes(1);
});
