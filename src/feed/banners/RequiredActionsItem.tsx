import { mdiBell, mdiChevronRight, mdiClose } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text as texts } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { LinearGradient } from '@/platform/linear-gradient';
import { cardLook } from '../cardLook';

const REDS = ['#FF5252', '#F97373'] as const;
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

type Props = { text: string; onPress(): void; onClose(): void };

export const RequiredActionsItem = ({ text, onPress, onClose }: Props) => (
  <LinearGradient colors={REDS} start={LEFT} end={RIGHT} style={[cardLook.place, cardLook.rounded, styles.banner]}>
    <IconButton
      path={mdiClose}
      size={20}
      color={colors.white}
      accessibilityLabel={`${t('General.CLOSE')}: ${text}`}
      onPress={onClose}
      style={styles.close}
    />
    <Touchable onPress={onPress} style={styles.message}>
      <View style={styles.bell}>
        <Icon path={mdiBell} size={18} color={REDS[0]} />
      </View>
      <Text style={styles.text}>{text}</Text>
      <Icon path={mdiChevronRight} color={colors.white} />
    </Touchable>
  </LinearGradient>
);

const styles = StyleSheet.create({
  banner: { flexDirection: 'row' },
  close: { height: 'auto' },
  message: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingVertical: space.medium,
    paddingRight: space.small,
  },
  bell: { padding: 7, borderRadius: radius.pill, backgroundColor: colors.white },
  text: { ...texts.label, flex: 1, fontFamily: font.BOLD, color: colors.white },
});
