export type TransferTask<Answer> = Promise<Answer> & {
  /** Makes a running transfer fail with the message "canceled". */
  cancel(): void;
};

export type UploadRequest = {
  httpMethod: 'PUT' | 'POST' | 'PATCH';
  uploadUrl: string;
  headers: Record<string, string>;
  fileUrl: string;
  /**
   * For a video that takes long: on an iPhone the upload goes on while another app is in front, and without a network it
   * waits for one. All others fail then, so that the person hears of it.
   */
  isPatient?: boolean;
  onProgress(bytes: { sent: number; total: number }): void;
};

export type DownloadRequest = {
  url: string;
  /** Letters and digits, or empty. */
  extension: string;
  /**
   * For a video that takes long: on an iPhone the download goes on while another app is in front, or the screen off. On
   * Android it keeps the screen on.
   */
  isPatient?: boolean;
  onProgress(bytes: { received: number; total: number }): void;
};

export type UploadAnswer = { status: number; text: string };
export type DownloadAnswer = { path(): string };

export type Transfer = {
  /** Sends the bytes of the file, and nothing around them. Any status of the answer is fine here. */
  upload(request: UploadRequest): TransferTask<UploadAnswer>;
  /** Into a new file of the file cache; fails when the server has no such file. */
  download(request: DownloadRequest): TransferTask<DownloadAnswer>;
};
