/*
 * Fills a message popup with translated texts and leaves the closing to the caller's onClose.
 */
import { PopupMessage } from '@/components/dialogs/PopupMessage';
import { t } from '@/core/i18n';

export const TrainerAddedPopup = ({ onClose }: { onClose?: () => void }) => (
  <PopupMessage
    title={t('Favourites.TRAINER_ADDED')}
    message={t('Favourites.TRAINER_ADDED_DESCRIPTION')}
    onClose={onClose}
  />
);
