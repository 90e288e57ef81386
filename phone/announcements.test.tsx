import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { FieldError } from '@/components/inputs/FieldError';
import { LoginErrorToast, showLoginErrorToast } from '@/landing/LoginErrorToast';

test('a screen reader says what is wrong as soon as it shows', () => {
  const spoken: string[] = [];
  jest
    .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
    .mockImplementation((text) => void spoken.push(text));
  const { rerender } = render(<FieldError error={undefined} />);
  expect(spoken).toEqual([]);
  rerender(<FieldError error="Enter the horse's name" />);
  render(<LoginErrorToast />);
  act(() => showLoginErrorToast('Wrong password'));
  expect(spoken).toEqual(["Enter the horse's name", 'Wrong password']);
});
