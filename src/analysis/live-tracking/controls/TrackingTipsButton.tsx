import { mdiHelpCircleOutline } from '@mdi/js';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons';
import { BlurViewPolyfill } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const TrackingTipsButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable activeOpacity={0.8} onPress={onPress}>
    <BlurViewPolyfill blurType="light" style={styles.pill}>
      <Icon path={mdiHelpCircleOutline} size={18} color={colors.richBlack} />
      <Text style={styles.text}>{t('Marnfeld.TIPS.HOW_TO_FILM')}</Text>
    </BlurViewPolyfill>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.large,
    borderRadius: radius.pill,
    overflow: 'hidden',
    // The picture is darkened here, and the text is dark.
    backgroundColor: '#FFFFFFE6',
  },
  text: { fontFamily: font.BOLD, fontSize: font.small, color: colors.richBlack },
});
