/*
 * Offers the camera and the photo library, runs the chosen one and reports the outcome through the
 * callbacks. Both items share one guard against overlapping picks.
 */
import { ActionSheet } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import type { PickedAsset } from '@/platform/image-picker';
import { type PhotoSource, pickPhoto } from './pickPhoto';

const TAG = 'ImagePickerActionSheet';
const logger = createLogger(TAG);

type Props = { onSelect: (photo: PickedAsset) => void; onCancel: () => void };

/** Stays open until its owner removes it, which either callback asks for. */
export const ImagePickerActionSheet = ({ onSelect, onCancel }: Props) => {
  const alone = useOneAtATime(TAG);

  const pick = async (source: PhotoSource) => {
    try {
      const photo = await pickPhoto(source);
      // No photo and no error means that nothing was picked, which counts as cancelling.
      // `onSelect` runs inside the `try`, so an error that it throws is logged too and ends in
      // `onCancel`.
      if (photo) onSelect(photo);
      else onCancel();
    } catch (error) {
      // The person sees no message; the error goes to the log, and the owner is asked to close the
      // sheet.
      logger.error('Error picking a photo', { error });
      onCancel();
    }
  };

  return (
    <ActionSheet title={t('General.SELECT_PHOTO')} onCancel={onCancel}>
      <ActionSheet.Item text={t('General.TAKE_PHOTO')} onPress={() => alone(() => pick('camera'))} />
      <ActionSheet.Item text={t('General.CHOOSE_FROM_LIBRARY')} onPress={() => alone(() => pick('library'))} />
    </ActionSheet>
  );
};
