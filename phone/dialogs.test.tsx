import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Keyboard, type ViewProps } from 'react-native';
import { ActionSheet } from '@/components/dialogs/ActionSheet';
import { Dialog } from '@/components/dialogs/Dialog';
import { ModalHost } from '@/platform/modal-host';

type Drawn = { props: ViewProps; parent: Drawn | null };

const takesTouch = (view: Drawn | null): boolean =>
  view !== null && (view.props.onStartShouldSetResponder?.({} as never) === true || takesTouch(view.parent));

const isTouchTaken = (dialog: ReactElement) => {
  render(<ModalHost>{dialog}</ModalHost>);
  return takesTouch(screen.getByText('A long text'));
};

const message = (
  <Dialog>
    <Dialog.Message text="A long text" />
  </Dialog>
);

test.each([
  ['dialog', message],
  ['sheet', <ActionSheet key="sheet" title="A long text" />],
])('a %s leaves a touch to the list inside, which Android could not scroll otherwise', (_, dialog) => {
  expect(isTouchTaken(dialog)).toBe(false);
});

test('with the keyboard open, a press beside the fields of a dialog closes it', () => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  expect(isTouchTaken(message)).toBe(true);
});
