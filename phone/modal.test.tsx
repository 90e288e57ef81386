import { render, screen, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { AccessibilityInfo, Keyboard, Text, type ViewProps } from 'react-native';
import { endDoubleClick, Modal, ModalHost } from '@/platform/modal-host';

const order: string[] = [];
const note = (event: string) => {
  order.push(event);
};

const Form = () => {
  useLayoutEffect(() => note('form opened'), []);
  return null;
};

test('the keyboard gives way to what opens, before a field in there may call for it, and leaves with that', () => {
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => note('keyboard hidden'));
  const { rerender } = render(
    <ModalHost>
      <Modal onRequestClose={() => undefined}>
        <Form />
      </Modal>
    </ModalHost>,
  );
  expect(order).toEqual(['keyboard hidden', 'form opened']);
  rerender(<ModalHost />);
  expect(order).toEqual(['keyboard hidden', 'form opened', 'keyboard hidden']);
});

test('a screen reader is led into what opened, once it stands', async () => {
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  render(
    <ModalHost>
      <Modal onRequestClose={() => undefined}>
        <Text>Delete the horse?</Text>
      </Modal>
    </ModalHost>,
  );
  expect(send).not.toHaveBeenCalled();
  await waitFor(() => expect(send).toHaveBeenCalledWith(expect.anything(), 'focus'));
});

type Drawn = { props: ViewProps; parent: Drawn | null };

const isCaught = (view: Drawn | null): boolean =>
  view !== null && (view.props.onStartShouldSetResponderCapture?.({} as never) === true || isCaught(view.parent));

test('the second tap of the double one that brought a screen presses nothing on it', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
  render(
    <ModalHost>
      <Text>Add</Text>
    </ModalHost>,
  );
  const isTapCaught = () => isCaught(screen.getByText('Add'));
  expect(isTapCaught()).toBe(false);
  endDoubleClick();
  now.mockReturnValue(1150);
  expect(isTapCaught()).toBe(true);
  now.mockReturnValue(1500);
  expect(isTapCaught()).toBe(false);
});
