import { fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import { HelpRequest } from './HelpRequest';

it('says that the request was sent once the server has it, and tells of a refusal', async () => {
  const asked = serve(({ body }) => ({ status: body ? 500 : 200 }));
  drawScreen(<HelpRequest />, createStore());
  const help = screen.getByText('Help');
  fireEvent.click(help);
  fireEvent.click(help);
  screen.getByRole('progressbar');
  expect(screen.queryByText('Help request successfully sent')).toBeNull();
  await screen.findByText('Help request successfully sent');
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  await waitFor(() => expect(screen.queryByText('Help request successfully sent')).toBeNull());

  fireEvent.change(screen.getByPlaceholderText('Your phone/email'), { target: { value: '070-123' } });
  fireEvent.click(screen.getByText('Help'));
  await screen.findByText('An unexpected error occurred.');
  expect(asked.map(({ body }) => body)).toEqual([undefined, '070-123']);
});
