import { mdiShareVariantOutline } from '@mdi/js';
import { t } from '@/core/i18n';
import { PillButton } from '@/profile/PillButton';
import { trainerProfileStyles } from '@/profile/trainerProfileStyles';

export const ShareProfileButton = ({ onPress }: { onPress(): void }) => (
  <PillButton
    icon={mdiShareVariantOutline}
    label={t('Profile.SHARE_PROFILE')}
    onPress={onPress}
    style={trainerProfileStyles.shareProfileBtn}
  />
);
