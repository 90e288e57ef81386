import { ActivityIndicator, Text, View } from 'react-native';
import { useInterval } from '@/components/hooks/useInterval';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { lessonStyles } from './lessonLook';

const RECONNECT_INTERVAL_MS = 10_000;

export const Reconnector = ({ onReconnect }: { onReconnect?: () => void }) => {
  useInterval(() => onReconnect?.(), RECONNECT_INTERVAL_MS, { disable: !onReconnect });
  return (
    <View style={lessonStyles.veil}>
      <Text accessibilityRole="alert" style={lessonStyles.headline}>
        {t('Training.CONNECTING_TO_SESSION')}
      </Text>
      <ActivityIndicator size="large" color={colors.white} aria-hidden />
    </View>
  );
};
