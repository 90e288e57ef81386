import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TOUCH_SIZE, text } from '@/components/design';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';

/** Leads to the filming guide in the browser. */
export const MoreTipsLink = ({ onOpened }: { onOpened?: () => void }) => {
  const open = () => {
    NavigationShortcuts.web.marnfeld.guide().catch(logUnhandled('TrackingTips'));
    onOpened?.();
  };
  return (
    <Touchable onPress={open} accessibilityRole="link" style={styles.link}>
      <Text style={styles.text}>{t('Marnfeld.TIPS.MORE_TIPS')}</Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  link: { minHeight: TOUCH_SIZE, alignSelf: 'center', justifyContent: 'center' },
  text: { ...text.label, color: colors.richBlack, textAlign: 'center', textDecorationLine: 'underline' },
});
