import { act, renderHook } from '@testing-library/react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { postCreateShareUrlAsync } from '@/core/api';
import { settings } from '@/core/settings';
import { analytics } from '@/platform/analytics';
import { mediaLibrary } from '@/platform/media-library';
import { share } from '@/platform/share';
import { socialShare } from '@/platform/social-share';
import { useSharing } from './useSharing';

jest.mock('@/components/dialogs', () => ({ ...jest.requireActual('@/components/dialogs'), promiseDialog: jest.fn() }));
jest.mock('@/core/api', () => ({ ...jest.requireActual('@/core/api'), postCreateShareUrlAsync: jest.fn() }));
jest.mock('./sharingCache', () => ({ downloadVideoFile: async () => 'file:///tmp.mp4' }));

const openSheet = () => {
  const onResolve = jest.fn();
  const logEvent = jest.spyOn(analytics, 'logEvent');
  const results = { analysisId: 'a', title: 'Trot', description: 'Look', videoUrl: 'https://videos.example/a.mp4' };
  const { result } = renderHook(() => useSharing({ ...results, performanceImagePath: 'file:///a.png', onResolve }));
  return { sheet: result.current, onResolve, events: () => logEvent.mock.calls.map(([name]) => name) };
};

afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

it.each([
  ['instagram', 'video', { backgroundVideo: 'file:///tmp.mp4' }, true, 'ai_social_share_success'],
  ['facebook', 'image', { backgroundImage: 'file:///a.png' }, false, 'ai_social_share_cancel'],
] as const)('hands %s the %s once for two presses', async (app, content, background, isShared, event) => {
  const openStory = jest.spyOn(socialShare, 'openStory').mockResolvedValue(isShared);
  const { sheet, onResolve, events } = openSheet();
  await act(() => Promise.all([sheet.shareTo(app, content), sheet.shareTo(app, content)]));
  expect(openStory.mock.calls).toEqual([[app, { ...background, appId: settings.facebookAppId }]]);
  expect(events()).toEqual([event]);
  expect(onResolve).toHaveBeenCalledTimes(1);
});

it.each([
  ['is not allowed', async () => false, ['ai_social_share_cancel']],
  ['fails', () => Promise.reject(new Error('Disk full')), []],
])('closes and tells when saving the picture %s', async (_, savePhoto, expected) => {
  jest.spyOn(mediaLibrary, 'savePhoto').mockImplementation(savePhoto);
  const { sheet, onResolve, events } = openSheet();
  await act(() => sheet.shareTo('download', 'image'));
  expect(onResolve).toHaveBeenCalledTimes(1);
  expect(jest.mocked(promiseDialog).mock.calls).toEqual([[ErrorDialog]]);
  expect(events()).toEqual(expected);
});

it('opens nothing for a link that comes after the sheet was closed', async () => {
  const open = jest.spyOn(share, 'open');
  const { sheet, events } = openSheet();
  jest.mocked(postCreateShareUrlAsync).mockImplementation(async () => {
    sheet.dismiss();
    return { url: 'https://share.example/a' };
  });
  await act(() => sheet.shareTo('other', 'video'));
  expect(open).not.toHaveBeenCalled();
  expect(events()).toEqual(['ai_social_share_cancel']);
});
