import { mdiAccountGroupOutline, mdiChartLine, mdiEyeOutline } from '@mdi/js';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { type AnalysesTabs, FIRST_TAB, SECOND_TAB } from './useAnalysesTabs';

const icons = { ANALYSES: mdiEyeOutline, PROGRESS: mdiChartLine, STUDENTS: mdiAccountGroupOutline };

type Props = {
  name: keyof typeof icons;
  tabs: AnalysesTabs;
  hitSlop?: { [Side in 'top' | 'right' | 'bottom' | 'left']: number };
};

/** The first tab holds the indicator, which slides from there to the selected one. */
export const TabItem = ({ name, tabs, hitSlop }: Props) => {
  const tab = name === 'ANALYSES' ? FIRST_TAB : SECOND_TAB;
  return (
    <View onLayout={(event) => tabs.onTabItemLayout(tab, event)}>
      <Touchable
        accessibilityRole="tab"
        aria-selected={tabs.tab === tab}
        hitSlop={hitSlop}
        onPress={() => tabs.onTabPress(tab)}
        style={styles.item}
      >
        <Icon path={icons[name]} size={18} />
        <Text style={styles.label}>{t(`Marnfeld.LIST.TOP_TAB_NAVIGATION.${name}`)}</Text>
      </Touchable>
      {tab === FIRST_TAB && <Animated.View style={[styles.indicator, tabs.indicatorStyle]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  item: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: space.xSmall },
  label: { ...text.body, fontFamily: font.BOLD, fontSize: font.small },
  indicator: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 2,
    borderRadius: 1,
    backgroundColor: colors.richBlack,
    pointerEvents: 'none',
  },
});
