import { fireEvent, render, screen } from '@testing-library/react';
import { ScrollView, Text, TextInput } from 'react-native';
import { keyboard } from '.';

it('closes the keyboard by a drag of the page, not by one that moves the cursor in the field', () => {
  render(
    <ScrollView {...keyboard.closeByDrag}>
      <TextInput />
      <Text>Forgot password?</Text>
    </ScrollView>,
  );
  const dragFrom = (target: HTMLElement) => {
    const touch = { changedTouches: [{ identifier: 0, target }] };
    fireEvent.touchStart(target, touch);
    fireEvent.touchMove(target, touch);
    fireEvent.touchEnd(target, touch);
  };
  const field = screen.getByRole('textbox');
  field.focus();
  dragFrom(field);
  expect(document.activeElement).toBe(field);
  dragFrom(screen.getByText('Forgot password?'));
  expect(document.activeElement).not.toBe(field);
});
