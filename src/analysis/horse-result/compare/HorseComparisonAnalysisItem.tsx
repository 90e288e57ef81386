import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { horseHead } from '@/components/icons/horseHead';
import { BlurhashFastImage } from '@/components/images';
import type { HorseComparisonAnalysis } from '@/core/api';
import { colors, font } from '@/core/theme';
import { Circle, Path, Svg } from '@/platform/svg';
import { thumbnailColors } from './thumbnailColors';

type Props = {
  data: HorseComparisonAnalysis;
  onPress?: () => void;
  buttonText: string;
  buttonTheme?: 'secondary' | 'dark';
  buttonDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const HorseComparisonAnalysisItem = ({
  data,
  onPress,
  buttonText,
  buttonTheme,
  buttonDisabled,
  style,
}: Props) => (
  <Touchable onPress={onPress} disabled={buttonDisabled} activeOpacity={0.8} style={[styles.row, style]}>
    {data.video ? (
      <BlurhashFastImage
        key={data.id}
        source={{ uri: data.video.posterUrl }}
        blurhash={data.video.blurhash}
        style={styles.thumbnail}
      />
    ) : (
      <TovanikAnalysisThumbnail hash={data.hash} style={styles.thumbnail} />
    )}
    <View style={styles.names}>
      <Text numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
      {data.horse && (
        <Text numberOfLines={1} style={text.label}>
          {data.horse.name}
        </Text>
      )}
    </View>
    {/* The whole row is the button: one inside another can't be reached with keys or a screen reader. */}
    <View style={[styles.button, buttonTheme && styles[buttonTheme]]}>
      <Text style={[styles.name, buttonTheme === 'dark' && styles.onDark]}>{buttonText}</Text>
    </View>
  </Touchable>
);

const TovanikAnalysisThumbnail = ({ hash, style }: { hash?: number; style: StyleProp<ViewStyle> }) => {
  const { background, mark } = thumbnailColors(hash);
  return (
    <View style={[{ backgroundColor: background }, style]}>
      <Svg width="100%" height="100%" viewBox="-6 -6 112 112" aria-hidden>
        <Path d={horseHead.head + horseHead.mane} fill={mark} />
        <Circle {...horseHead.eye} fill={background} />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.small,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  thumbnail: { width: 70, height: 70, borderRadius: radius.small, overflow: 'hidden' },
  names: { flex: 1, gap: 2, marginLeft: space.large, marginRight: space.small },
  name: { ...text.body, fontFamily: font.BOLD },
  button: {
    minWidth: 100,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.medium,
    borderRadius: radius.pill,
    backgroundColor: colors.velor.green,
  },
  secondary: { borderWidth: 1, borderColor: colors.black, backgroundColor: colors.white },
  dark: { backgroundColor: colors.black },
  onDark: { color: colors.white },
});
