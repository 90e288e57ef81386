import { createEventEmitter } from '@/core/events';
import { analysisNotificationSilencer } from './analysisNotificationSilencer';

const mockPushes = createEventEmitter<object>();
jest.mock('@/navigator/push', () => ({
  Notifications: { addNotificationReceivedListener: (listener: () => void) => mockPushes.addListener(listener) },
}));

const isShown = (analysisId?: unknown) => {
  const silence = jest.fn();
  mockPushes.emitEvent({ notification: { additionalData: { analysisId } }, silence });
  return silence.mock.calls.length === 0;
};

it('silences an analysis until every screen that asked for it has undone its own call', () => {
  const undoFirst = analysisNotificationSilencer.silenceAnalysis('7');
  const undoSecond = analysisNotificationSilencer.silenceAnalysis('7');
  undoFirst();
  undoFirst();
  expect(['7', 7, '8'].map(isShown)).toEqual([false, true, true]);
  undoSecond();
  expect(isShown('7')).toBe(true);
});

it('silences all analyses, and no other push', () => {
  const undo = analysisNotificationSilencer.silenceAllAnalyses();
  expect(['7', '', undefined].map(isShown)).toEqual([false, true, true]);
  undo();
  expect(isShown('7')).toBe(true);
});
