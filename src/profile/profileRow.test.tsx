import { render, screen } from '@testing-library/react';
import { ProfileRow } from './ProfileRow';

const icon = { uri: 'email.png', width: 20, height: 20 };

it('breaks an address at its joints, and gives who copies it nothing else', () => {
  render(<ProfileRow icon={icon} caption="Email" value="eva.berg@example.com" />);
  const address = screen.getByText('eva.berg@example.com');
  expect(address.textContent).toBe('eva.berg@example.com');
  expect(address.innerHTML.split('<wbr>')).toEqual(['eva.', 'berg@', 'example.', 'com']);
});
