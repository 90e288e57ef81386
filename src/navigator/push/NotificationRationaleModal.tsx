import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { PermissionRationaleModal, type PermissionRationaleModalProps } from './PermissionRationaleModal';

type NotificationRationaleModalProps = Pick<PermissionRationaleModalProps, 'onResolve'> & { message?: string };

export const NotificationRationaleModal = ({ message, onResolve }: NotificationRationaleModalProps) => (
  <PermissionRationaleModal
    iconElement={<ColorfulSvg.Notification width={50} height={50} fill={colors.tovanikGreen} />}
    title={t('PermissionRationale.PN.TITLE')}
    message={message ?? t('PermissionRationale.PN.GENERAL')}
    onResolve={onResolve}
  />
);

NotificationRationaleModal.Result = PermissionRationaleModal.Result;
