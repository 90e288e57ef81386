import { formatDurationSecondsToHhMmSs, formatKbpsSpeed } from '@/core/format';
import { t } from '@/core/i18n';
import type { TransferProgress } from '@/core/transfer';

export const formatProgressData = ({ progress, timeLeft, uploadSpeedKbps }: TransferProgress): string => {
  const time = `${t('Feedback.TIME_LEFT')}: ${formatDurationSecondsToHhMmSs(timeLeft / 1000)}`;
  const speed = `${t('Feedback.NETWORK_SPEED')}: ${formatKbpsSpeed(uploadSpeedKbps)}`;
  return `${Math.round(progress * 100)}% ${time}, ${speed}`;
};
