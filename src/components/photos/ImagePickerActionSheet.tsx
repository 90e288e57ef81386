import { useRef } from 'react';
import { ActionSheet } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import type { PickedAsset } from '@/platform/image-picker';
import { type PhotoSource, pickPhoto } from './pickPhoto';

const logger = createLogger('ImagePickerActionSheet');

type Props = { onSelect: (photo: PickedAsset) => void; onCancel: () => void };

/** Stays open until its owner removes it, which either callback asks for. */
export const ImagePickerActionSheet = ({ onSelect, onCancel }: Props) => {
  const isPicking = useRef(false);

  const pick = async (source: PhotoSource) => {
    if (isPicking.current) return;
    isPicking.current = true;
    try {
      const photo = await pickPhoto(source);
      if (photo) onSelect(photo);
      else onCancel();
    } catch (error) {
      logger.error('Error picking a photo', { error });
      onCancel();
    } finally {
      isPicking.current = false;
    }
  };

  return (
    <ActionSheet title={t('General.SELECT_PHOTO')} onCancel={onCancel}>
      <ActionSheet.Item text={t('General.TAKE_PHOTO')} onPress={() => pick('camera')} />
      <ActionSheet.Item text={t('General.CHOOSE_FROM_LIBRARY')} onPress={() => pick('library')} />
    </ActionSheet>
  );
};
