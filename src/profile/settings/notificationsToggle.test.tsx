import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { Notifications } from '@/navigator/push';
import { push } from '@/platform/push';
import { createStore } from '@/state/store';
import { NotificationsToggleMenuItem } from './NotificationsToggleMenuItem';

const phoneAllows = Notifications.pushNotificationsEnabledObservableValue;
const isOn = () => screen.getByRole<HTMLInputElement>('switch').checked;

it('shows no notifications as on that the phone refuses', async () => {
  const asked = serve(() => ({ body: {} }));
  jest.spyOn(push, 'optIn').mockReturnValue();
  drawScreen(<NotificationsToggleMenuItem />, createStore());
  fireEvent.click(screen.getByRole('switch'));
  expect(isOn()).toBe(true);
  await waitFor(() => expect(isOn()).toBe(false));
  expect(asked.map(({ body }) => body)).toEqual([{ notifications: true }]);
  act(() => phoneAllows.set(true));
  expect(isOn()).toBe(true);
});
