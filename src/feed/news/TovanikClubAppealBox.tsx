import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { ClubButton, ClubName } from './clubParts';
import { RIDERS_WITH_HORSES_POSTER } from './posters';
import { SLIDE_HEIGHT, slideLook } from './slideLook';

/** The club is for Sweden alone, and so are its words. */
export const TovanikClubAppealBox = () => (
  <View style={slideLook.card}>
    <View style={styles.poster}>
      <CachedImage source={{ uri: RIDERS_WITH_HORSES_POSTER }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Text style={styles.appeal}>
        Spana in <Text style={styles.stressed}>exklusiva</Text>
        {' erbjudanden\nfrån våra partners!'}
      </Text>
      <View style={styles.curve}>
        <ColorfulSvg.BottomCurve width="100%" height={CURVE_HEIGHT} fill={colors.mintGreen} />
      </View>
    </View>
    <View style={styles.footer}>
      <View style={styles.name}>
        <ClubName />
      </View>
      <ClubButton text="LÄS MER" usageEvent="feed_carousel_club_appeal_press" />
    </View>
  </View>
);

const CURVE_HEIGHT = 20;

const styles = StyleSheet.create({
  poster: { height: 0.7 * SLIDE_HEIGHT, backgroundColor: colors.deepGreen },
  appeal: {
    ...text.subtitle,
    paddingTop: space.medium,
    color: colors.white,
    textAlign: 'center',
    textShadowColor: 'rgba(0,0,0,0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  stressed: { color: colors.tovanikGreen },
  curve: { position: 'absolute', left: 0, right: 0, bottom: -1 },
  footer: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.large },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.small },
});
