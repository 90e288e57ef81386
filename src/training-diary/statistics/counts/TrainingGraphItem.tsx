import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { colors, font } from '@/core/theme';

type Props = {
  name: string;
  value: number;
  maxValue: number;
  hasDetailed?: boolean;
  onPress: () => void;
  orderIndex: number;
};

const LEAST_WIDTH = 18;
const FIGURE_WIDTH = 7;

export const TrainingGraphItem = ({ name, value, maxValue, hasDetailed, onPress, orderIndex }: Props) => {
  const width = useGrowingWidth(value / maxValue, orderIndex);
  const minWidth = LEAST_WIDTH + FIGURE_WIDTH * (String(value).length - 1);
  return (
    <Touchable
      onPress={onPress}
      disabled={!hasDetailed}
      activeOpacity={0.8}
      aria-label={`${name}: ${value}`}
      style={styles.card}
    >
      <Text numberOfLines={3} style={styles.name}>
        {name}
      </Text>
      <View style={styles.track}>
        <Animated.View style={[styles.bar, { width, minWidth }]}>
          <Text numberOfLines={1} style={styles.count}>
            {value}
          </Text>
        </Animated.View>
      </View>
      <ColorfulSvg.ArrowTip.Right style={[styles.arrow, !hasDetailed && styles.unseen]} />
    </Touchable>
  );
};

const animateBarWidth = (length: Animated.Value, share: number, orderIndex: number) =>
  Animated.timing(length, {
    toValue: share,
    delay: 100 + 75 * orderIndex,
    duration: 350,
    easing: Easing.quad,
    useNativeDriver: false,
  });

/** Grows once, to the share that the bar is first shown with. */
const useGrowingWidth = (share: number, orderIndex: number) => {
  const [{ width, growth }] = useState(() => {
    const length = new Animated.Value(0);
    return {
      width: length.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }),
      growth: animateBarWidth(length, share, orderIndex),
    };
  });
  useEffect(() => {
    growth.start();
    return () => growth.stop();
  }, [growth]);
  return width;
};

const styles = StyleSheet.create({
  card: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.small,
    paddingLeft: space.large,
    paddingRight: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
  name: { ...text.body, width: 130, paddingRight: space.small, color: colors.slateGray },
  track: { flex: 1, height: LEAST_WIDTH, borderRadius: radius.pill, backgroundColor: colors.silver },
  bar: {
    height: LEAST_WIDTH,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 5,
    borderRadius: radius.pill,
    backgroundColor: colors.softOrange,
  },
  count: { fontFamily: font.BOLD, fontSize: font.xSmall, lineHeight: 16, color: colors.white },
  arrow: { marginLeft: space.xSmall, color: colors.lightgray },
  unseen: { opacity: 0 },
});
