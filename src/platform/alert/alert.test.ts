import { systemAlert } from '.';

it('comes back when the browser closes it unanswered, and goes with a press', () => {
  const showModal = jest.fn();
  Object.assign(HTMLDialogElement.prototype, { showModal, close: () => undefined });
  const onPress = jest.fn();
  systemAlert.show('No connection', '', [{ text: 'Try again', onPress }]);
  const dialog = document.querySelector('dialog');
  dialog?.dispatchEvent(new Event('close'));
  expect(showModal).toHaveBeenCalledTimes(2);
  dialog?.querySelector('button')?.click();
  dialog?.dispatchEvent(new Event('close'));
  expect(showModal).toHaveBeenCalledTimes(2);
  expect(onPress).toHaveBeenCalledTimes(1);
});
