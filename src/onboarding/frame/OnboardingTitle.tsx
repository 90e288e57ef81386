import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { text as textStyles } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { MARKS, type TitleOutline, useMeasureTextOutline } from './titleOutline';

const MARGIN = 16;

/** A title with a circle, drawn by hand, around the phrase between "<circle>" and "</circle>". */
export const OnboardingTitle = ({ text }: { text: string }) => {
  const outline = useOutline(text);
  if (!outline) return <RoomForTitle text={text} />;
  const { textToRender, scribbleStyle } = outline;
  const [before, phrase, after] = textToRender;
  return (
    <View style={styles.box}>
      <ColorfulSvg.Scribbles.Circle style={[styles.circle, scribbleStyle]} />
      <Text accessibilityRole="header" style={styles.title}>
        {before}
        {phrase ? <Text style={styles.phrase}>{phrase}</Text> : null}
        {after}
      </Text>
    </View>
  );
};

/** Nothing below jumps when the title appears. */
const RoomForTitle = ({ text }: { text: string }) => (
  <View aria-hidden style={styles.box}>
    <Text style={[styles.title, styles.unseen]}>{text.replace(MARKS, '')}</Text>
  </View>
);

const useOutline = (text: string) => {
  const { width } = useWindowDimensions();
  const measureTextOutline = useMeasureTextOutline();
  const [outline, setOutline] = useState<TitleOutline>();
  const measure = useEffectEvent((title: string, containerWidth: number) =>
    measureTextOutline(title, titleStyle, containerWidth, { paddingHorizontal: MARGIN }),
  );

  useEffect(() => {
    let isWanted = true;
    measure(text, width - 2 * MARGIN)
      .then((found) => {
        if (isWanted) setOutline(found);
      })
      .catch(logUnhandled('OnboardingTitle'));
    return () => {
      isWanted = false;
    };
  }, [text, width]);

  return outline;
};

const titleStyle = { ...textStyles.title, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  box: { marginTop: 18, marginHorizontal: MARGIN },
  // Clear of the letters that reach below the line.
  circle: { position: 'absolute', color: colors.warmYellow, transform: [{ scaleY: 1.3 }] },
  title: titleStyle,
  phrase: { color: colors.tovanikGreen },
  unseen: { opacity: 0 },
});
