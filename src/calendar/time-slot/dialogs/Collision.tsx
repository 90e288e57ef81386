import { InfoDialog } from '@/components/dialogs/InfoDialog';
import { t } from '@/core/i18n';

/** Another time slot is in the way. */
export const Collision = ({ onResolve }: { onResolve(): void }) => (
  <InfoDialog
    title={t('Calendar.TIME_SLOT_COLLISION_HEADER')}
    message={t('Calendar.TIME_SLOT_COLLISION_TEXT')}
    onResolve={onResolve}
  />
);
