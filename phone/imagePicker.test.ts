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
    return { canceled: false, assets: [{ uri: 'file:///ride.mov', type: 'video', assetId: 'A1/L0/001', duration }] };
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
