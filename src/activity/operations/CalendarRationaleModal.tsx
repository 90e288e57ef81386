import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { PermissionRationaleModal, type PermissionRationaleModalProps } from '@/navigator/push';
import { isPartnerExpert } from '@/state/activities';
import { useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';

export const CalendarRationaleModal = ({ onResolve }: Pick<PermissionRationaleModalProps, 'onResolve'>) => {
  const isExpert = isPartnerExpert(useAppSelector(getUserId));
  return (
    <PermissionRationaleModal
      iconElement={<ColorfulSvg.Calendar width={50} height={50} fill={colors.tovanikGreen} />}
      title={t('PermissionRationale.CALENDAR.TITLE')}
      message={t(isExpert ? 'PermissionRationale.CALENDAR.BOOKING_INSURANCE' : 'PermissionRationale.CALENDAR.BOOKING')}
      onResolve={onResolve}
    />
  );
};

CalendarRationaleModal.Result = PermissionRationaleModal.Result;
