import type { ReactNode } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { useAnimatedTabSwitcher } from '@/components/marnfeld/useAnimatedTabSwitcher';
import { Pace, TrackingMode } from '@/core/api/records/analyses';
import { colors } from '@/core/theme';
import { CARD_COLOR } from '../horse-result/sectionLook';
import { paceIcons } from '../paceIcons';
import { getPaceName, horsePaces, riderPaces } from '../vocabulary';
import { CARD_RADIUS, progressLook } from './progressLook';

type Props = { pace: Pace; onPaceChange: (pace: Pace) => void; trackingMode: TrackingMode };

export const PaceSelector = ({ pace, onPaceChange, trackingMode }: Props) => {
  const { indicatorStyle, tab, onTabPress, onTabItemLayout } = useAnimatedTabSwitcher<Pace>(
    Pace.WALK,
    pace,
    onPaceChange,
  );
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {(trackingMode === TrackingMode.RIDER ? riderPaces : horsePaces).map((each) => (
        <PaceButton
          key={each}
          tab={each}
          isSelected={each === tab}
          onPress={() => onTabPress(each)}
          onLayout={(event) => onTabItemLayout(each, event)}
        >
          {each === Pace.WALK && <Animated.View style={[styles.underline, indicatorStyle]} />}
        </PaceButton>
      ))}
    </View>
  );
};

type ButtonProps = {
  tab: Pace;
  isSelected: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
};

const PaceButton = ({ tab, isSelected, onPress, onLayout, children }: ButtonProps) => {
  const PaceIcon = paceIcons[tab];
  const color = isSelected ? colors.richBlack : '#7A7A7A';
  return (
    <View onLayout={onLayout} style={styles.column}>
      <Touchable accessibilityRole="tab" aria-selected={isSelected} onPress={onPress} style={styles.button}>
        <PaceIcon style={{ width: LINE_WIDTH, height: LINE_WIDTH, color }} />
        <View style={styles.ground} />
        <Text style={[isSelected ? progressLook.strong : progressLook.message, { color }]}>{getPaceName(tab)}</Text>
      </Touchable>
      {children}
    </View>
  );
};

const LINE_WIDTH = 37;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: space.large,
    paddingBottom: space.small,
    borderTopLeftRadius: CARD_RADIUS,
    borderTopRightRadius: CARD_RADIUS,
    backgroundColor: CARD_COLOR,
  },
  column: { flex: 1, alignItems: 'center' },
  button: { alignSelf: 'stretch', alignItems: 'center', paddingTop: space.medium, paddingBottom: space.xSmall },
  ground: { width: LINE_WIDTH, height: 1, marginTop: -3, marginBottom: 6, backgroundColor: colors.silver },
  underline: { width: LINE_WIDTH, height: 2, backgroundColor: colors.black },
});
