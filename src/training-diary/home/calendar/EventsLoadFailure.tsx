import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

/** Without it the days from before, even another horse's, would pass for those that were asked for. */
export const EventsLoadFailure = ({ onRetry }: { onRetry(): void }) => (
  <View role="alert" style={styles.band}>
    <Text style={styles.message}>{t('General.SERVER_ERROR')}</Text>
    <Touchable onPress={onRetry} style={styles.retry}>
      <Text style={styles.retryText}>{t('General.TRY_AGAIN')}</Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  // At the left: in the month view the round button of new activities lies over its right end.
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: space.medium,
    marginHorizontal: space.large,
    paddingLeft: space.large,
    borderRadius: radius.small,
    backgroundColor: colors.whiteSmoke,
  },
  message: { ...text.label, flexShrink: 1, fontFamily: font.BOLD, color: colors.red },
  retry: { minHeight: TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: space.large },
  retryText: { ...text.label, fontFamily: font.BOLD, color: colors.deepGreen, textDecorationLine: 'underline' },
});
