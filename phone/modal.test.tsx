import { render, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { AccessibilityInfo, Keyboard, Text } from 'react-native';
import { Modal, ModalHost } from '@/platform/modal-host';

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
