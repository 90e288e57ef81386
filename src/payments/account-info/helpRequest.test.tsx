import { fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import { HelpRequest } from './HelpRequest';

it('sends once what the field holds when the dialog closes, and tells of a refusal', async () => {
  const asked = serve(({ body }) => ({ status: body ? 500 : 200 }));
  drawScreen(<HelpRequest />, createStore());
  const closeDialog = () => {
    const ok = screen.getByRole('button', { name: 'OK' });
    fireEvent.click(ok);
    // The dialog is still fading out.
    fireEvent.click(ok);
  };
  fireEvent.click(screen.getByText('Help'));
  expect(asked).toEqual([]);
  closeDialog();
  await waitFor(() => expect(asked).toHaveLength(1));

  fireEvent.change(screen.getByPlaceholderText('Your phone/email'), { target: { value: '070-123' } });
  fireEvent.click(screen.getByText('Help'));
  closeDialog();
  await screen.findByText('An unexpected error occurred.');
  expect(asked.map(({ body }) => body)).toEqual([undefined, '070-123']);
});
