import { File, FileMode } from 'expo-file-system';
import {
  getMediaLibraryPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerControllerQualityType,
  UIImagePickerPreferredAssetRepresentationMode,
  VideoExportPreset,
} from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { Platform } from 'react-native';
import type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';
import { readCreationTime } from './creationTime';

export type { PickedAsset, PickerOptions, PickerResult } from './contract';

const MEDIA_TYPES: Record<PickerOptions['mediaType'], MediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
};

const assetOf = ({
  uri,
  mimeType,
  fileName,
  fileSize,
  duration,
  type,
  width,
  height,
}: ImagePickerAsset): PickedAsset => ({
  uri,
  type: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
  fileName: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
  // Android doesn't know the size of what was in a cloud until then.
  fileSize: fileSize || new File(uri).size,
  duration: duration ?? undefined,
  ...(type === 'video' && { width, height }),
});

/** Most iPhones' owners were never asked, or have refused. */
const mayReadPhotos = async () => Platform.OS === 'ios' && (await getMediaLibraryPermissionsAsync()).granted;

/** The file of a trimmed video begins today: only the iPhone's library knows when it was filmed. */
const timeInLibrary = async (assetId: string) => {
  const time = await new Asset(`ph://${assetId}`).getCreationTime().catch(() => null);
  return time === null ? undefined : new Date(time).toISOString();
};

const timeInFile = (uri: string) =>
  readCreationTime(async (offset, length) => {
    const handle = new File(uri).open(FileMode.ReadOnly);
    try {
      handle.offset = offset;
      return handle.readBytes(length);
    } finally {
      handle.close();
    }
  });

/** The package tells no video's date. */
const withCreationTime = async (asset: ImagePickerAsset): Promise<PickedAsset> => {
  const { uri, assetId } = asset;
  const known = assetId && (await mayReadPhotos()) ? await timeInLibrary(assetId) : undefined;
  return { ...assetOf(asset), timestamp: known ?? (await timeInFile(uri)) };
};

const codeOf = (error: unknown): PickerResult['errorCode'] => {
  const text = String(error);
  if (/permission/i.test(text)) return 'permission';
  return /camera/i.test(text) ? 'camera_unavailable' : 'others';
};

const answer = async (picking: Promise<ImagePickerResult>, includeCreationDate = false): Promise<PickerResult> => {
  try {
    const { canceled, assets } = await picking;
    if (canceled) return { didCancel: true };
    return { assets: includeCreationDate ? await Promise.all(assets.map(withCreationTime)) : assets.map(assetOf) };
  } catch (error) {
    return { errorCode: codeOf(error), errorMessage: String(error) };
  }
};

/** An app that may read the photos is handed the whole video after all, unless the part is encoded anew. */
const trimming = async (): Promise<ImagePickerOptions> => ({
  allowsEditing: true,
  ...((await mayReadPhotos()) && { videoExportPreset: VideoExportPreset.HEVC_3840x2160 }),
});

const pickFromLibrary = async ({
  mediaType,
  videoQuality,
  allowsVideoEditing,
  durationLimitSeconds = 0,
}: PickerOptions) =>
  launchImageLibraryAsync({
    mediaTypes: MEDIA_TYPES[mediaType],
    // An iPhone keeps its photos as HEIC, which most others can't show.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    // Without it an app that may read the photos fails at a video that is in iCloud alone.
    shouldDownloadFromNetwork: true,
    videoMaxDuration: durationLimitSeconds,
    ...(videoQuality && { videoQuality: UIImagePickerControllerQualityType.High }),
    // Android trims no video, but would offer to crop a photo.
    ...(Platform.OS === 'ios' && allowsVideoEditing && (await trimming())),
  });

export const imagePicker: ImagePicker = {
  camera: ({ mediaType }) => answer(launchCameraAsync({ mediaTypes: MEDIA_TYPES[mediaType] })),
  library: (options) => answer(pickFromLibrary(options), options.includeCreationDate),
};
