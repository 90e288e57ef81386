import { PopupMessage } from '@/components/dialogs/PopupMessage';
import { acceptedImage } from '@/components/icons/pictures';
import { t } from '@/core/i18n';

export const CreatedReviewPopup = ({ onResolve }: { onResolve(answer: undefined): void }) => (
  <PopupMessage
    title={t('Profile.CREATED_REVIEW_TITLE')}
    message={t('Profile.CREATED_REVIEW_DESCRIPTION')}
    image={acceptedImage}
    onClose={() => onResolve(undefined)}
  />
);
