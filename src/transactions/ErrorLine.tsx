import { StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { colors } from '@/core/theme';
import { useAnnouncement } from '@/platform/announcement';

/** Why a payment screen's last request was refused. The provider's texts may begin with a stray quote. */
export const ErrorLine = ({ error }: { error: string | null }) => {
  const message = error?.replace('"', '');
  useAnnouncement(message);
  return message ? (
    <Text accessibilityRole="alert" style={styles.line}>
      {message}
    </Text>
  ) : null;
};

const styles = StyleSheet.create({
  line: { ...text.subtitle, padding: space.large, color: colors.red, textAlign: 'center' },
});
