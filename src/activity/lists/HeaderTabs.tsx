import { mdiFilterOutline } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space } from '@/components/design';
import { StatusBarReservedArea } from '@/components/header/StatusBarReservedArea';
import { t } from '@/core/i18n';
import { colors, font, size } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import type { ActivityTabDefinition } from './tabDefinition';

type Props = {
  tabs: readonly ActivityTabDefinition[];
  tabIndex: number;
  switchTab(index: number): void;
  onOpenFilter(): void;
};

export const HeaderTabs = ({ tabs, tabIndex, switchTab, onOpenFilter }: Props) => (
  <View style={styles.bar}>
    <StatusBarReservedArea />
    <View style={styles.row}>
      <View accessibilityRole="tablist" style={styles.switcher}>
        {tabs.map((tab, index) => (
          <Pill key={tab.name} tab={tab} isActive={index === tabIndex} onPress={() => switchTab(index)} />
        ))}
      </View>
      <IconButton
        path={mdiFilterOutline}
        size={26}
        color={colors.white}
        accessibilityLabel={t('General.FILTER')}
        onPress={onOpenFilter}
      />
    </View>
  </View>
);

const REACH = { top: 6, bottom: 6 };

const Pill = ({ tab, isActive, onPress }: { tab: ActivityTabDefinition; isActive: boolean; onPress(): void }) => {
  const hasNews = useAppSelector((state) => tab.pending?.isSet(state) ?? false);
  const name = t(tab.name);
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isActive}
      accessibilityLabel={hasNews ? `${name}, ${t('Activity.HAS_NEWS')}` : name}
      activeOpacity={isActive ? 1 : 0.6}
      hitSlop={REACH}
      onPress={isActive ? undefined : onPress}
      style={[styles.pill, isActive && styles.activePill]}
    >
      <Text numberOfLines={1} style={[styles.name, isActive && styles.activeName]}>
        {name}
      </Text>
      {hasNews && <View style={styles.dot} />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.deepGreen },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.small,
    paddingLeft: space.medium,
    paddingRight: 2,
  },
  switcher: { flex: 1, flexDirection: 'row', padding: 2, borderRadius: radius.pill, backgroundColor: colors.white20 },
  // By the length of their names: equal shares would cut the longest Swedish one.
  pill: {
    flexGrow: 1,
    flexShrink: 1,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xSmall,
    borderRadius: radius.pill,
  },
  activePill: { backgroundColor: colors.white },
  name: { fontFamily: font.BOLD, fontSize: size.isSmall ? 11 : 13, color: colors.white, textTransform: 'uppercase' },
  activeName: { color: colors.richBlack },
  dot: {
    position: 'absolute',
    top: 2,
    right: 3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.softOrange,
  },
});
