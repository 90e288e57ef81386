import { Linking } from 'react-native';
import { type AppStateName, appState } from '@/platform/app-state';
import { links } from '@/platform/links';

test('a page whose address came while the person looked at another app opens on return', async () => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  jest.spyOn(appState, 'current', 'get').mockReturnValueOnce('background');
  let comeBack = (_: AppStateName) => {};
  jest.spyOn(appState, 'listen').mockImplementationOnce((listener) => {
    comeBack = listener;
    return () => undefined;
  });
  const opening = links.open('https://provider.example');
  await new Promise(setImmediate);
  expect(openUrl).not.toHaveBeenCalled();

  comeBack('active');
  await opening;
  expect(openUrl).toHaveBeenCalledWith('https://provider.example');
});
