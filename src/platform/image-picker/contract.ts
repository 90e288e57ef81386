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
  /** When a video was filmed, in ISO 8601; only where `includeCreationDate` asks and the file tells. */
  timestamp?: string;
};

/** One of three: cancelled, failed, or at least one asset. */
export type PickerResult = {
  didCancel?: true;
  errorCode?: 'camera_unavailable' | 'permission' | 'others';
  errorMessage?: string;
  assets?: PickedAsset[];
};

export type PickerOptions = {
  mediaType: 'photo' | 'video' | 'mixed';
  includeCreationDate?: boolean;
  /** These three hold on an iPhone only, where a video that is too long has to be trimmed in the picker. */
  videoQuality?: 'high';
  allowsVideoEditing?: boolean;
  durationLimitSeconds?: number;
};

/** The answer tells of every failure: neither call rejects. */
export type ImagePicker = {
  camera(options: PickerOptions): Promise<PickerResult>;
  library(options: PickerOptions): Promise<PickerResult>;
};
