import { Animated, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { colors, font } from '@/core/theme';
import { Touchable } from './Touchable';
import { useSlide } from './useSlide';

export type TabRecord = { title: string };

type Props = {
  tabs: readonly TabRecord[];
  selectedTab: number;
  onPress: (index: number) => void;
  textStyle?: StyleProp<TextStyle>;
};

export const ParameterSegmentTabs = ({ tabs, selectedTab, onPress, textStyle }: Props) => {
  const { slideStyle, onLayout } = useSlide(selectedTab);
  const share = 100 / tabs.length;
  return (
    <View style={styles.row}>
      <View style={styles.pill} accessibilityRole="tablist">
        {tabs[selectedTab] && (
          <Animated.View
            onLayout={onLayout}
            style={[styles.active, { left: `${selectedTab * share}%`, width: `${share}%` }, slideStyle]}
          />
        )}
        {tabs.map(({ title }, index) => (
          <Tab
            key={title}
            title={title}
            active={index === selectedTab}
            onPress={() => onPress(index)}
            textStyle={textStyle}
          />
        ))}
      </View>
    </View>
  );
};

type TabProps = { title: string; active: boolean; onPress: () => void; textStyle?: StyleProp<TextStyle> };

/** The chosen one stays a control, so that the keyboard keeps its place. */
const Tab = ({ title, active, onPress, textStyle }: TabProps) => (
  <Touchable
    style={[styles.tab, textStyle]}
    accessibilityRole="tab"
    aria-selected={active}
    activeOpacity={active ? 1 : 0.6}
    onPress={active ? undefined : onPress}
  >
    <Text style={[styles.label, textStyle]}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { height: 60, justifyContent: 'center' },
  pill: { height: 40, flexDirection: 'row', borderRadius: 20, backgroundColor: colors.tovanikGreen },
  active: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderWidth: 1,
    borderColor: colors.tovanikGreen,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  label: {
    fontFamily: font.BOLD,
    fontSize: font.xSmall,
    color: colors.richBlack,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
