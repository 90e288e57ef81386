import type { StyleProp, ViewStyle } from 'react-native';
import type { InvoiceRider } from '@/core/api';
import { t } from '@/core/i18n';
import { InfoRow } from './InfoRow';

export const InvoiceRiderInfo = ({ rider, style }: { rider: InvoiceRider; style?: StyleProp<ViewStyle> }) => (
  <InfoRow label={t('Invoice.STUDENT')} title={rider.name} details={[rider.phone, rider.email]} style={style} />
);
