import { Linking, Platform, Share } from 'react-native';
import { createDeepLinkService } from '@/navigator/links/DeepLinkService';
import { NavigationService } from '@/navigator/NavigationService';
import { type AppStateName, appState } from '@/platform/app-state';
import { links } from '@/platform/links';
import { share } from '@/platform/share';

test.each([
  ['a page', () => links.open('https://provider.example')],
  ['the share sheet', () => share.open({ message: 'Follow my ride' })],
])('%s whose link came while the person looked at another app opens on return', async (_, open) => {
  const opened = jest.fn();
  jest.spyOn(Linking, 'openURL').mockImplementation(async () => opened());
  jest.spyOn(Share, 'share').mockImplementation(async () => {
    opened();
    return { action: 'sharedAction' };
  });
  jest.spyOn(appState, 'current', 'get').mockReturnValueOnce('background');
  let comeBack = (_state: AppStateName) => {};
  jest.spyOn(appState, 'listen').mockImplementationOnce((listener) => {
    comeBack = listener;
    return () => undefined;
  });
  const opening = open();
  await new Promise(setImmediate);
  expect(opened).not.toHaveBeenCalled();

  comeBack('active');
  await opening;
  expect(opened).toHaveBeenCalledTimes(1);
});

test("a new window opens the link that it was opened with, not the first one's again", async () => {
  const open = jest.spyOn(NavigationService, 'open').mockReturnValue();
  const launchLink = jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('tovanik://diary');
  const service = createDeepLinkService();
  const openWindow = async () => {
    await service.initialize();
    service.onSignIn();
    service.cleanup();
  };
  await openWindow();
  // The landing page looks in it for an invitation.
  expect(await links.initialUrl()).toBe('tovanik://diary');
  // Only Android tells of the new window's own.
  if (Platform.OS === 'android') launchLink.mockResolvedValue(null);
  await openWindow();
  expect(open).toHaveBeenCalledTimes(1);
});
