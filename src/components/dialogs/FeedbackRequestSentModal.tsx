import { t } from '@/core/i18n';
import { PopupMessage } from './PopupMessage';

/** Confirms that a trainer has been asked for feedback on a video. */
export const FeedbackRequestSentModal = ({ onResolve }: { onResolve(answer: undefined): void }) => (
  <PopupMessage message={t('General.TRAINER_WILL_ACCEPT_DECLINE_YOUR_REQUEST')} onClose={() => onResolve(undefined)} />
);
