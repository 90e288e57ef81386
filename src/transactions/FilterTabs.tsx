import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space } from '@/components/design';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export type FilterTab<Value> = { value: Value; title: TextKey };

type Props<Value> = {
  tabs: readonly FilterTab<Value>[];
  selected: Value;
  onSelect: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
};

/** Above the invoices and above the payouts. */
export const FilterTabs = <Value,>({ tabs, selected, onSelect, style }: Props<Value>) => (
  <View style={[styles.band, style]}>
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map(({ value, title }) => (
        <Touchable
          key={title}
          accessibilityRole="tab"
          aria-selected={value === selected}
          onPress={() => onSelect(value)}
          style={[styles.tab, value === selected && styles.selectedTab]}
        >
          <Text numberOfLines={1} style={[styles.title, value === selected && styles.selectedTitle]}>
            {t(title)}
          </Text>
        </Touchable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: { paddingHorizontal: space.large, paddingBottom: space.small },
  bar: { flexDirection: 'row', overflow: 'hidden', borderRadius: radius.pill, backgroundColor: colors.mintGreen },
  tab: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  selectedTab: { backgroundColor: colors.tovanikGreen },
  title: { fontFamily: font.BOLD, fontSize: font.small, color: colors.slateGray },
  selectedTitle: { color: colors.richBlack },
});
