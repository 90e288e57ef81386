import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';

export type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';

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
  fileSize,
  duration: duration ?? undefined,
  ...(type === 'video' && { width, height }),
});

const codeOf = (error: unknown): PickerResult['errorCode'] => {
  const text = String(error);
  if (/permission/i.test(text)) return 'permission';
  return /camera/i.test(text) ? 'camera_unavailable' : 'others';
};

const answer = async (picking: Promise<ImagePickerResult>): Promise<PickerResult> => {
  try {
    const { canceled, assets } = await picking;
    return canceled ? { didCancel: true } : { assets: assets.map(assetOf) };
  } catch (error) {
    return { errorCode: codeOf(error), errorMessage: String(error) };
  }
};

export const imagePicker: ImagePicker = {
  camera: ({ mediaType }) => answer(launchCameraAsync({ mediaTypes: MEDIA_TYPES[mediaType] })),
  library: ({ mediaType }) =>
    answer(
      launchImageLibraryAsync({
        mediaTypes: MEDIA_TYPES[mediaType],
        // An iPhone keeps its photos as HEIC, which most others can't show.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    ),
};
