import { openMainCamera } from './mainCamera';

/** Opens as Android's browser does: the last camera of the back, unless one is asked for. */
const phoneWith = (...labels: string[]) => {
  const running = new Set<string>();
  const getUserMedia = async ({ video }: { video: { deviceId?: { exact: string } } }) => {
    const label = video.deviceId?.exact ?? labels.findLast((name) => name.endsWith('back')) ?? '';
    running.add(label);
    const tracks = [{ label, stop: () => running.delete(label) }];
    return { getTracks: () => tracks, getVideoTracks: () => tracks };
  };
  const enumerateDevices = async () => labels.map((label) => ({ label, deviceId: label }));
  Object.defineProperty(navigator, 'mediaDevices', { configurable: true, value: { getUserMedia, enumerateDevices } });
  return running;
};

it.each([
  ['one camera on its back', ['camera2 0, facing back', 'camera2 1, facing front'], 'camera2 0, facing back'],
  ['a wide angle too', ['camera2 0, facing back', 'camera2 2, facing back'], 'camera2 0, facing back'],
  ['names of its own', ['Front', 'Back Dual Wide Camera back'], 'Back Dual Wide Camera back'],
])('films with the main camera of a phone that has %s', async (_, cameras, expected) => {
  const running = phoneWith(...cameras);
  await openMainCamera();
  expect([...running]).toEqual([expected]);
});
