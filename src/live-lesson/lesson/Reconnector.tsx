import { ActivityIndicator, View } from 'react-native';
import { useInterval } from '@/components/hooks/useInterval';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { lessonStyles } from './lessonLook';

const RECONNECT_INTERVAL_MS = 10_000;

export const Reconnector = ({ onReconnect }: { onReconnect?: () => void }) => {
  useInterval(() => onReconnect?.(), RECONNECT_INTERVAL_MS, { disable: !onReconnect });
  return (
    <View style={lessonStyles.veil}>
      <AlertText style={lessonStyles.headline}>{t('Training.CONNECTING_TO_SESSION')}</AlertText>
      <ActivityIndicator size="large" color={colors.white} aria-hidden />
    </View>
  );
};
