import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { TovanikAppCircleIcon } from '@/components/icons/AppMark';
import { shuffle } from '@/core/shuffle';
import { colors } from '@/core/theme';
import { partnerLogoUrls } from '@/partner-club/partnerLogoUrls';
import { CachedImage } from '@/platform/cached-image';
import { ClubButton, ClubName } from './clubParts';
import { slideLook } from './slideLook';

const DIGITAL_COURSES = 'digital courses';

const tiles = shuffle([...Object.values(partnerLogoUrls), DIGITAL_COURSES]);
const rows = [tiles.slice(0, 2), tiles.slice(2, 4), tiles.slice(4, 6)];

/** The club is for Sweden alone, and so are its words. */
export const TovanikClubPartnersBox = () => (
  <View style={[slideLook.card, styles.card]}>
    <View style={styles.words}>
      <ClubName />
      <Text style={styles.slogan}>Rabatter för dig och din häst hos våra partners.</Text>
      <ClubButton text="TILL ERBJUDANDE" usageEvent="feed_carousel_club_partners_cards_press" />
    </View>
    <View style={styles.tiles}>
      {rows.map((row, rowIndex) => (
        <View key={row[0]} style={styles.row}>
          {row.map((tile, column) => (
            <View key={tile} style={[styles.tile, (rowIndex + column) % 2 === 1 && styles.orange]}>
              {tile === DIGITAL_COURSES ? (
                <TovanikAppCircleIcon width={45} height={45} />
              ) : (
                <CachedImage source={{ uri: tile }} resizeMode="contain" style={styles.logo} />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  words: { width: '60%', alignItems: 'center', justifyContent: 'center', gap: space.xSmall, padding: space.small },
  slogan: { ...text.label, marginBottom: space.small, textAlign: 'center' },
  // The tiles share the column, which is 70 a tile on a phone of the usual width.
  tiles: { width: '40%' },
  row: { flex: 1, flexDirection: 'row' },
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  orange: { backgroundColor: colors.paleOrange },
  logo: { width: 60, maxWidth: '90%', height: 45 },
});
