import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { deleteWhiteIcon } from '@/components/icons/pictures';
import type { AchievementRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { LinearGradient } from '@/platform/linear-gradient';
import { Modal } from '@/platform/modal-host';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { StatusBar } from '@/platform/status-bar';
import { AchievementIcon, Quantity } from './AchievementIcon';
import { themeNamed } from './achievementTheme';

type Props = {
  achievement: Pick<AchievementRecord, 'heading' | 'congratulation' | 'iconLink' | 'theme' | 'quantity'>;
  onClose(): void;
  /** Stands at the foot. */
  children?: ReactNode;
};

export const AchievementModal = ({ achievement, onClose, children }: Props) => {
  const { heading, congratulation, iconLink, theme, quantity } = achievement;
  const { backgroundLight, backgroundDark } = themeNamed(theme);
  const { top, bottom } = useSafeAreaInsets();
  const isLow = useWindowDimensions().height < 640;
  return (
    <Modal onRequestClose={onClose}>
      <LinearGradient
        colors={[backgroundLight, backgroundDark]}
        {...AT_129_DEGREES}
        style={[styles.screen, { paddingTop: top, paddingBottom: Math.max(bottom, isLow ? space.xLarge : 50) }]}
      >
        <StatusBar barStyle="light-content" />
        <Touchable accessibilityLabel={t('General.CLOSE')} onPress={onClose} style={styles.close}>
          <CachedImage source={deleteWhiteIcon} style={styles.cross} />
        </Touchable>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <View style={styles.disc}>
            <Quantity value={quantity} style={styles.quantity} />
            <AchievementIcon uri={iconLink} unlocked size={104} />
          </View>
          <Text accessibilityRole="header" style={styles.heading}>
            {heading}
          </Text>
          <Text style={styles.congratulations}>{t('Feed.ACHIEVEMENT_CONGRATULATIONS')}</Text>
          <Text style={styles.congratulation}>{congratulation}</Text>
        </ScrollView>
        {children}
      </LinearGradient>
    </Modal>
  );
};

const AT_129_DEGREES = { start: { x: 0.11, y: 0.19 }, end: { x: 0.89, y: 0.81 } };
const DISC = 190;
const white = { color: colors.white, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  close: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    marginTop: space.small,
    marginRight: space.small,
  },
  cross: { width: 16, height: 16 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: space.xLarge, paddingTop: 0 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: colors.white20,
  },
  quantity: { ...white, fontSize: font.xxLarge, lineHeight: 42 },
  heading: { ...text.title, ...white, marginTop: space.xLarge, fontSize: 30, lineHeight: 36 },
  congratulations: { ...text.subtitle, ...white, marginTop: space.large },
  congratulation: { ...text.body, ...white, marginTop: space.small, maxWidth: 320 },
});
