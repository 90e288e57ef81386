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

type Drawn = { type: unknown; props: ViewProps; parent: Drawn | null };

const isCaught = (view: Drawn | null, touch: object): boolean =>
  view !== null &&
  ((view.type === 'View' && view.props.onStartShouldSetResponderCapture?.({ nativeEvent: touch } as never) === true) ||
    isCaught(view.parent, touch));

test('the second tap of the double one that brought a screen presses nothing on it', () => {
  const now = jest.spyOn(performance, 'now');
  render(
    <ModalHost>
      <Text>Add</Text>
    </ModalHost>,
  );
  const isTapCaught = (moment: number, pageY: number) => {
    now.mockReturnValue(moment);
    return isCaught(screen.getByText('Add'), { pageX: 300, pageY });
  };
  expect(isTapCaught(1000, 700)).toBe(false);
  endDoubleClick();
  expect(isTapCaught(1150, 705)).toBe(true);
  expect(isTapCaught(1200, 300)).toBe(false);
  expect(isTapCaught(1500, 300)).toBe(false);
});
