import { StyleSheet, Text, View } from 'react-native';
import { colors, font } from '@/core/theme';
import { Shining } from '../kit/Shining';
import { scaledSize } from '../scaledSize';

type Props = { upperText: string; count: number; lowerText: string; shineColor: string; isBig?: boolean };

/** The big one is the small one at twice the size, so that one can shrink into the other. */
export const StatsNumber = ({ upperText, count, lowerText, shineColor, isBig = false }: Props) => {
  const styles = isBig ? big : small;
  const number = <Text style={styles.number}>{count}</Text>;
  const label = (text: string) => <Text style={styles.label}>{text}</Text>;
  return (
    <View accessible style={styles.box}>
      <View style={styles.upper}>{label(upperText)}</View>
      <View style={styles.numberPlace}>
        {isBig ? (
          <Shining size={36} color={shineColor}>
            {number}
          </Shining>
        ) : (
          number
        )}
      </View>
      <View style={styles.lower}>{label(lowerText)}</View>
    </View>
  );
};

const stylesAt = (times: number) => {
  const size = (units: number) => scaledSize(units) * times;
  // Wider than the box, for the Swedish words.
  const labelPlace = { width: size(110), minHeight: size(35) };
  return StyleSheet.create({
    box: { width: size(80), height: size(130), alignItems: 'center', justifyContent: 'center' },
    upper: { ...labelPlace, justifyContent: 'flex-end' },
    lower: labelPlace,
    label: {
      fontFamily: font.BOLD,
      fontSize: size(14),
      lineHeight: size(17),
      color: colors.tovanikGreen,
      textAlign: 'center',
    },
    numberPlace: { width: size(180), alignItems: 'center' },
    number: { fontFamily: font.BOLD, fontSize: size(60), lineHeight: size(66), color: colors.richBlack },
  });
};

const small = stylesAt(1);
const big = stylesAt(2);
