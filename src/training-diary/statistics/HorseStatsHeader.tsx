import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { BackControl, FocusAwareStatusBar, StatusBarPriority, useShouldDrawStatusBar } from '@/components/header';
import { arrowDownWhiteIcon } from '@/components/icons';
import { SyncSafeAreaView } from '@/components/layout';
import { colors } from '@/core/theme';

type Props = {
  title: string;
  /** The horse's name. */
  subtitle: string;
  onTitlePress?: () => void;
  /** Under the titles, on the same green. */
  children?: ReactNode;
};

export const HorseStatsHeader = ({ title, subtitle, onTitlePress, children }: Props) => {
  const ownsStatusBar = useShouldDrawStatusBar(StatusBarPriority.REGULAR_HEADER);
  const titles = (
    <>
      <View style={styles.titleLine}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {onTitlePress && <Image source={arrowDownWhiteIcon} resizeMode="contain" aria-hidden style={styles.arrow} />}
      </View>
      <Text numberOfLines={1} style={styles.subtitle}>
        {subtitle}
      </Text>
    </>
  );
  return (
    <SyncSafeAreaView edges={ownsStatusBar ? ['top', 'left', 'right'] : ['left', 'right']} style={styles.band}>
      {ownsStatusBar && <FocusAwareStatusBar barStyle="light-content" />}
      <View style={styles.line}>
        <BackControl arrow />
        {onTitlePress ? (
          <Touchable onPress={onTitlePress} style={styles.titles}>
            {titles}
          </Touchable>
        ) : (
          <View style={styles.titles}>{titles}</View>
        )}
      </View>
      {children}
    </SyncSafeAreaView>
  );
};

const styles = StyleSheet.create({
  band: { backgroundColor: colors.deepGreen },
  line: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.large, paddingVertical: space.small },
  // As far from the right edge as from the left one, and clear of the arrow's reach.
  titles: { flex: 1, marginLeft: space.medium, marginRight: space.medium + space.xxLarge },
  titleLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  title: { ...text.subtitle, flexShrink: 1, color: colors.white },
  arrow: { width: 16, height: 16 },
  subtitle: { ...text.label, color: colors.white, textAlign: 'center' },
});
