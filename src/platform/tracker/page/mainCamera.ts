/** A larger picture costs the frames that measuring needs. */
const WANTED: MediaTrackConstraints = { width: 960, height: 540, frameRate: 30 };

/** Android's name for the first of its cameras. It tells names only once one of them is open. */
const MAIN_CAMERA = 'camera2 0, facing back';

/** Of several cameras on its back, an Android phone opens the last: a wide angle, in which a rider is too small. */
export const openMainCamera = async () => {
  const { mediaDevices } = navigator;
  const stream = await mediaDevices.getUserMedia({ video: { ...WANTED, facingMode: 'environment' } });
  const main = (await mediaDevices.enumerateDevices()).find(({ label }) => label === MAIN_CAMERA);
  if (!main || stream.getVideoTracks().some(({ label }) => label === MAIN_CAMERA)) return stream;
  // Many phones run one camera at a time.
  for (const track of stream.getTracks()) track.stop();
  return mediaDevices.getUserMedia({ video: { ...WANTED, deviceId: { exact: main.deviceId } } });
};
