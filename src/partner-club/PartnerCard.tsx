import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { TovanikAppCircleIcon } from '@/components/icons/AppMark';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { colors, font, size } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { followLink } from './followLink';
import type { ClubPartnerOffer, Outline } from './offers';
import { partnerLogoUrls } from './partnerLogoUrls';

const AROUND_A_PERCENTAGE: Outline = { x: -6, y: 0, width: 41, height: 22 };

export const PartnerCard = ({ offer, isAltTheme = false }: { offer: ClubPartnerOffer; isAltTheme?: boolean }) => (
  <View style={[styles.card, isAltTheme && styles.altCard]}>
    <View style={styles.top}>
      <Title text={offer.title} outline={offer.outline ?? AROUND_A_PERCENTAGE} />
      {offer.key === 'courses' ? (
        <TovanikAppCircleIcon width={45} height={45} />
      ) : (
        <CachedImage source={{ uri: partnerLogoUrls[offer.key] }} resizeMode="contain" style={styles.logo} />
      )}
    </View>
    <Text style={styles.description}>{offer.description}</Text>
    <Text style={styles.description}>{offer.linkLine.map(drawPiece)}</Text>
    <View style={[styles.notch, styles.leftNotch]} />
    <View style={[styles.notch, styles.rightNotch]} />
  </View>
);

const Title = ({ text, outline: { x, y, width, height, degrees = 0 } }: { text: string; outline: Outline }) => (
  <View style={styles.titleFrame}>
    <ColorfulSvg.Scribbles.Circle
      width={width}
      height={height}
      stroke={colors.warmYellow}
      style={{ position: 'absolute', left: x, top: y, transform: [{ rotate: `${degrees}deg` }] }}
    />
    <Text accessibilityRole="header" numberOfLines={size.isSmall ? 3 : 2} style={styles.title}>
      {text}
    </Text>
  </View>
);

const drawPiece = (piece: ClubPartnerOffer['linkLine'][number]) => {
  if (typeof piece === 'string') return piece;
  if ('bold' in piece) {
    return (
      <Text key={piece.bold} style={styles.bold}>
        {piece.bold}
      </Text>
    );
  }
  return (
    <Text key={piece.event} accessibilityRole="link" onPress={() => followLink(piece)} style={styles.link}>
      {piece.text}
    </Text>
  );
};

const NOTCH = 14;

const styles = StyleSheet.create({
  card: {
    marginBottom: space.large,
    paddingTop: 20,
    paddingBottom: 10,
    paddingHorizontal: space.xLarge,
    borderRadius: 10,
    backgroundColor: colors.paleBlue,
  },
  altCard: { backgroundColor: colors.paleOrange },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.small,
    marginBottom: 14,
  },
  titleFrame: { flexShrink: 1, maxWidth: '80%' },
  title: { fontFamily: font.BOLD, fontSize: font.small, lineHeight: 22, color: colors.richBlack },
  logo: { width: 80, height: 50 },
  description: {
    marginBottom: 10,
    fontFamily: font.REGULAR,
    fontSize: font.xSmall,
    lineHeight: 19,
    color: colors.richBlack,
  },
  bold: { fontFamily: font.BOLD },
  link: { color: colors.tovanikGreen, textDecorationLine: 'underline', textDecorationColor: colors.tovanikGreen },
  notch: {
    position: 'absolute',
    top: '50%',
    width: NOTCH,
    height: NOTCH,
    marginTop: -NOTCH / 2,
    borderRadius: 4,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  leftNotch: { left: -NOTCH / 2 },
  rightNotch: { right: -NOTCH / 2 },
});
