import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { failureStatus, updateProfilePhoto } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import type { TransferProgress } from '@/core/transfer';
import { NavigationService } from '@/navigator/NavigationService';

const STORED = 204;
const TOO_LARGE = 413;

const logger = createLogger('PhotoUploadService');

const codeOf = (error: unknown) => {
  const cause = error instanceof Error ? error.cause : undefined;
  return typeof cause === 'object' && cause !== null ? Reflect.get(cause, 'code') : failureStatus(error);
};

type Options = { onProgress?: (progress: TransferProgress) => void };

export const PhotoUploadService = {
  /** Fails unless the server stored the picture; the status it answered with is then the `code` of the cause. */
  uploadPhoto: async (uri: string, fileName: string, type: string, { onProgress }: Options = {}) => {
    try {
      const { status } = await updateProfilePhoto({ uri, fileName, type }, { onProgress });
      if (status !== STORED) throw new Error(`The server answered ${status}`, { cause: { code: status } });
    } catch (error) {
      const { activeRouteName } = NavigationService;
      logger.error('Error uploading profile photo', { activeRouteName, fileName, type, error });
      throw error;
    }
  },

  explain: (error: unknown): TextKey =>
    codeOf(error) === TOO_LARGE ? 'General.PICTURE_IS_LARGE' : 'General.SERVER_ERROR',

  /** Tells the person; done when they have closed the dialog. */
  handleError: async (error: unknown) => {
    await promiseDialog(ErrorDialog, { message: t(PhotoUploadService.explain(error)) });
  },
};
