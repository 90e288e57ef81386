import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ColorfulSvg } from '@/components/icons';
import { colors, font } from '@/core/theme';
import { ifNarrowScreen } from './ifNarrowScreen';

type Props = { text: string; animationDelay: number };

export const FeatureItem = ({ text, animationDelay }: Props) => {
  const appearance = useAppearance(animationDelay);
  return (
    <Animated.View style={[styles.item, ifNarrowScreen(styles.closeItem)]}>
      <Animated.View style={[styles.check, { opacity: appearance }]}>
        <ColorfulSvg.Checkmark width={15} height={15} style={styles.checkmark} />
      </Animated.View>
      <Animated.Text style={[styles.text, { color: colorFrom(appearance, colors.richBlack) }]}>{text}</Animated.Text>
    </Animated.View>
  );
};

export const FeatureSubItem = ({ text, animationDelay }: Props) => {
  const appearance = useAppearance(animationDelay);
  return (
    <Animated.Text style={[styles.text, styles.subItem, { color: colorFrom(appearance, colors.slateGray) }]}>
      {text}
    </Animated.Text>
  );
};

/** From 0 to 1 when the line's turn has come. */
const useAppearance = (delay: number) => {
  const [appearance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.timing(appearance, {
      toValue: 1,
      delay: PAGE_OPENING_TIME + delay,
      duration: 200,
      // A phone's own driver can't reach the colour of a text.
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [appearance, delay]);
  return appearance;
};

const colorFrom = (appearance: Animated.Value, color: string) =>
  appearance.interpolate({ inputRange: [0, 1], outputRange: ['#B0DCD8', color] });

/** The first line waits until the page has slid in. */
const PAGE_OPENING_TIME = 350;
const CHECK_WIDTH = 15;
const GAP = 13;

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: GAP, marginTop: 20 },
  closeItem: { marginTop: 10 },
  check: { width: CHECK_WIDTH, height: 21, justifyContent: 'center' },
  checkmark: { color: colors.tovanikGreen },
  text: { flexShrink: 1, fontFamily: font.REGULAR, fontSize: font.normal, lineHeight: 21 },
  subItem: { marginTop: 7, marginLeft: CHECK_WIDTH + GAP },
});
