import { act, render, screen } from '@testing-library/react';
import { PromiseDialogProvider } from '@/components/dialogs';
import { TestWindow } from '@/components/testWindow';
import { ActivityStatus, ActivityType } from '@/core/api';
import { serve, settle } from '@/core/api/testServer';
import { t } from '@/core/i18n';
import { riderActivities } from '@/state/activities';
import { uploadAudioFeedbackFile } from '@/state/feedback';
import { createStore } from '@/state/store';
import { connectActivityOutcomes } from './activityOutcomes';
import { NavigationService } from './NavigationService';

beforeAll(connectActivityOutcomes);

const settled = () => act(settle);

it('puts a declined activity back and tells so when the server does not remove it', async () => {
  const declined = { id: 'a1', type: ActivityType.DIGITAL_TRAINING, status: ActivityStatus.DECLINED };
  serve(({ method }) => (method === 'DELETE' ? { status: 500 } : { body: [declined] }));
  render(<PromiseDialogProvider />, { wrapper: TestWindow });
  const { dispatch, getState } = createStore();
  await dispatch(riderActivities.getRiderUpcomingActivities());
  const [row] = getState().riderActivity.activities;
  if (row?.type !== ActivityType.DIGITAL_TRAINING) throw new Error('Not loaded');
  dispatch(riderActivities.deleteActivity(row));
  expect(getState().riderActivity.activities).toEqual([]);
  await settled();
  expect(getState().riderActivity.activities).toEqual([declined]);
  expect(screen.getByText(t('General.UNEXPECTED_ERROR'))).toBeTruthy();
});

it.each([
  ['leaves the screen', { activityId: 'a1' }, 1],
  ['leaves the feedback on another activity open', { activityId: 'a2' }, 0],
])('%s when the feedback is sent', async (_, params, steps) => {
  const back = jest.spyOn(NavigationService, 'back').mockClear();
  jest.spyOn(NavigationService, 'activeRouteName', 'get').mockReturnValue('AudioFeedback');
  jest.spyOn(NavigationService, 'activeRouteParams', 'get').mockReturnValue(params);
  serve(() => ({}));
  createStore().dispatch(uploadAudioFeedbackFile('a1', 'Well done', null, 'audio/aac'));
  await settled();
  expect(back).toHaveBeenCalledTimes(steps);
});
