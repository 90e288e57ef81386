import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { View } from 'react-native';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { NotificationsSwitcher } from '@/navigator/push/NotificationsSwitcher';
import { createStore } from '@/state/store';
import { HorseEventCalendar } from '@/training-diary/HorseEventCalendar';
import { HorseNavigation } from '@/training-diary/HorseNavigation';
import { testHorse } from '@/training-diary/testHorse';
import { AnalysisCreator } from '../AnalysisCreator';
import { tryShowAnalysisReminderPopup } from '../tryShowAnalysisReminderPopup';
import { AnalysisReminderSection } from './AnalysisReminderSection';

const press = async (text: string) => fireEvent.click(await screen.findByText(text));

afterEach(() => jest.restoreAllMocks());

describe('the section of a result', () => {
  const farrier = { id: 'shoes', trainingType: 34, start: '2025-03-01T12:00:00' };
  const analysis = { id: 'seat', trainingType: 52, start: '2025-03-04T12:00:00' };

  const open = async (refusal?: { status: number; body?: unknown } | Promise<object>) => {
    jest.spyOn(HorseNavigation, 'getOrLoadMyHorses').mockResolvedValue([testHorse('bella')]);
    const refreshDiary = jest.spyOn(HorseEventCalendar, 'loadEventsRefresh').mockImplementation();
    const askForPushes = jest.spyOn(NotificationsSwitcher, 'displayContextualRequest').mockResolvedValue(undefined);
    const saves = () => asked.filter(({ path }) => path === '/trainingDiary/event/planned');
    const asked = serve(({ method }): { body?: unknown } | Promise<object> =>
      method === 'POST'
        ? (refusal ?? {})
        : { body: { scheduledReminders: saves().length > 0 ? [farrier, analysis] : [farrier] } },
    );
    drawScreen(<AnalysisReminderSection />, createStore());
    await press('Remind me');
    await screen.findByText('Save');
    return { saves, refreshDiary, askForPushes };
  };

  it('needs a way to remind, saves one event for two presses, then names its day; a reminder by e-mail asks for no pushes', async () => {
    const { saves, refreshDiary, askForPushes } = await open();
    const save = screen.getByText('Save');
    fireEvent.click(screen.getByRole('checkbox', { name: /push/i }));
    fireEvent.click(save);
    expect([screen.queryByText('Select at least one notification type') !== null, saves()]).toEqual([true, []]);
    fireEvent.click(screen.getByRole('checkbox', { name: /mail/i }));
    fireEvent.click(save);
    fireEvent.click(save);
    await screen.findByText(/25\.03\.04/);
    expect(saves()).toHaveLength(1);
    expect(refreshDiary).toHaveBeenCalledTimes(1);
    expect(askForPushes).not.toHaveBeenCalled();
  });

  it('names the day of a reminder whose form was closed while it was being saved', async () => {
    let answer: (body: object) => void = () => undefined;
    const { refreshDiary } = await open(new Promise((resolve) => (answer = resolve)));
    await press('Save');
    fireEvent.keyDown(document, { key: 'Escape' });
    await waitFor(() => expect(screen.queryByText('Save')).toBeNull());
    expect(refreshDiary).not.toHaveBeenCalled();
    await act(async () => answer({}));
    await screen.findByText(/25\.03\.04/);
    expect(refreshDiary).toHaveBeenCalledTimes(1);
  });

  it.each([
    [400, 'REMINDER_LATER_THAN_START', 'The reminder needs to be earlier than the start of the activity'],
    [500, undefined, 'Server error'],
  ])('keeps the form after %i %s, says why, and can save again', async (status, error, reason) => {
    const { saves } = await open({ status, body: { error } });
    await press('Save');
    await screen.findByText(reason);
    await press('Save');
    await waitFor(() => expect(saves()).toHaveLength(2));
  });
});

describe('the popup', () => {
  it.each([
    ['is not due', { body: { shouldShow: false } }],
    ["can't be asked for", { status: 500 }],
  ])('stays away when it %s', async (_, answer) => {
    const asked = serve(() => answer);
    expect(await tryShowAnalysisReminderPopup()).toBe(false);
    expect(asked.map(({ method }) => method)).toEqual(['GET']);
  });

  it.each([
    ['Start Analysis', true, [[{ trackingMode: 'rider' }]], 0],
    ['Set Reminder', false, [], 1],
  ])('leads a rider without a horse on from "%s", though the server missed that it was shown', async (...row) => {
    const [choice, outcome, starts, horseForms] = row;
    serve(({ method }) => (method === 'GET' ? { body: { shouldShow: true } } : { status: 500 }));
    const start = jest.spyOn(AnalysisCreator, 'startAnalysis').mockResolvedValue(undefined);
    jest.spyOn(HorseNavigation, 'getOrLoadMyHorses').mockResolvedValue([]);
    const openHorseForm = jest.spyOn(HorseNavigation, 'goToCreateHorseScreen').mockImplementation();
    drawScreen(<View />, createStore());

    const popup = tryShowAnalysisReminderPopup();
    await press(choice);
    expect(await act(() => popup)).toBe(outcome);
    expect(start.mock.calls).toEqual(starts);
    expect(openHorseForm).toHaveBeenCalledTimes(horseForms);
  });
});
