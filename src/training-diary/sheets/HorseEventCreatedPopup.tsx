import { PopupMessage } from '@/components/dialogs';
import { acceptedImage } from '@/components/icons';
import { t } from '@/core/i18n';

export const HorseEventCreatedPopup = ({ onResolve }: { onResolve(): void }) => (
  <PopupMessage
    title={t('TrainingDiary.HORSE_EVENT_SAVED_TITLE')}
    message={t('TrainingDiary.HORSE_EVENT_SAVED_DESCRIPTION')}
    image={acceptedImage}
    onClose={() => onResolve()}
  />
);
