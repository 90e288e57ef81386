import { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { imagePicker } from '@/platform/image-picker';

const FILMED = '2024-05-03T21:14:09.000Z';
const WHOLE = 300_000;
const PART = 120_000;

/** As on an iPhone whose owner has let the app read the photos. */
jest.mock('expo-image-picker', () => ({
  ...jest.requireActual('expo-image-picker'),
  getMediaLibraryPermissionsAsync: async () => ({ granted: true }),
  launchImageLibraryAsync: async ({ allowsEditing = false, videoExportPreset = 0 }) => {
    const duration = allowsEditing && videoExportPreset !== 0 ? PART : WHOLE;
    return {
      canceled: false,
      assets: [{ uri: 'file:///ride.mov', type: 'video', assetId: 'A1/L0/001', duration, fileSize: 0 }],
    };
  },
}));
jest.mock('expo-media-library', () => ({
  Asset: function Asset(id: string) {
    return { getCreationTime: async () => (id === 'ph://A1/L0/001' ? Date.parse(FILMED) : null) };
  },
}));

test('of a video that was trimmed in the picker only that part comes, with the day of its filming', async () => {
  const { assets } = await imagePicker.library({
    mediaType: 'video',
    allowsVideoEditing: true,
    durationLimitSeconds: PART / 1000,
    includeCreationDate: true,
  });
  const expected = Platform.OS === 'ios' ? { duration: PART, timestamp: FILMED } : { duration: WHOLE };
  expect(assets).toEqual([expect.objectContaining(expected)]);
});

test('a video that was in a cloud has its size', async () => {
  jest.spyOn(File.prototype, 'size', 'get').mockReturnValue(4);
  const { assets } = await imagePicker.library({ mediaType: 'video' });
  expect(assets).toEqual([expect.objectContaining({ fileSize: 4 })]);
});
