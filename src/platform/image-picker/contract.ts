export type PickedAsset = {
  uri: string;
  /** For example "image/jpeg". */
  type: string;
  fileName: string;
  /** In bytes. */
  fileSize?: number;
  /** Of a video, in milliseconds. */
  duration?: number;
  /** Of a video, in pixels. */
  width?: number;
  height?: number;
};

/** One of three: cancelled, failed, or at least one asset. */
export type PickerResult = {
  didCancel?: true;
  errorCode?: 'camera_unavailable' | 'permission' | 'others';
  errorMessage?: string;
  assets?: PickedAsset[];
};

export type PickerOptions = { mediaType: 'photo' | 'video' | 'mixed' };

/** The answer tells of every failure: neither call rejects. */
export type ImagePicker = {
  camera(options: PickerOptions): Promise<PickerResult>;
  library(options: PickerOptions): Promise<PickerResult>;
};
