import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { deleteIcon } from '@/components/icons/pictures';
import { unbroken } from '@/core/format/unbroken';
import { t } from '@/core/i18n';
import { shuffle } from '@/core/shuffle';
import { colors, font } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { CachedImage } from '@/platform/cached-image';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { followLink } from './followLink';
import { listOffers } from './offers';
import { PartnerCard } from './PartnerCard';

/** In an order drawn once for each run of the app, so that no partner is always the first. */
const offers = shuffle(listOffers());

export default function TovanikClubPartners() {
  const close = useCloseScreen();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <ScrollView contentContainerStyle={styles.content}>
        <Touchable accessibilityLabel={t('General.CLOSE')} hitSlop={12} onPress={close} style={styles.close}>
          <CachedImage source={deleteIcon} style={styles.cross} />
        </Touchable>
        <ColorfulSvg.Discount style={styles.discount} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('TovanikClub.BIG_TITLE')}
        </Text>
        <Subtitle />
        <View style={styles.cards}>
          {offers.map((offer, position) => (
            <PartnerCard key={offer.key} offer={offer} isAltTheme={position % 2 === 0} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const openCourses = () =>
  followLink({ event: 'tovanik_club_courses_link_press', open: NavigationShortcuts.web.digitalCourses });

/** The circle hangs on a point at the end of the club's name, which therefore stays on one line. */
const Subtitle = () => (
  <Text style={styles.subtitle}>
    {t('TovanikClub.SUB_TITLE_1')}
    <Text style={styles.clubName}>{unbroken(` ${t('TovanikClub.SUB_TITLE_2')}`)}</Text>
    <View style={styles.point}>
      <ColorfulSvg.Scribbles.Circle stroke={colors.warmYellow} style={styles.circle} />
    </View>
    {'\u00a0\u00a0 '}
    <Text accessibilityRole="link" onPress={openCourses} style={styles.link}>
      {t('TovanikClub.SUB_TITLE_6')}
    </Text>
  </Text>
);

const column = { width: '100%', maxWidth: 358 } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: 'center', paddingHorizontal: space.large },
  close: { position: 'absolute', top: 18, right: 20, zIndex: 1 },
  cross: { width: 25, height: 25 },
  discount: { width: 32, height: 32, marginTop: 18, color: colors.warmYellow },
  title: {
    marginTop: 14,
    fontFamily: font.BOLD,
    fontSize: 28,
    lineHeight: 42.5,
    color: colors.richBlack,
    textAlign: 'center',
  },
  subtitle: {
    ...column,
    marginTop: 10,
    paddingHorizontal: 15,
    fontFamily: font.BOLD,
    fontSize: font.small,
    lineHeight: 27,
    color: colors.steelGray,
  },
  clubName: { color: colors.tovanikGreen },
  point: { width: 1, height: 1 },
  circle: { position: 'absolute', top: -17, right: -8, width: 105, height: 25, transform: [{ rotate: '3deg' }] },
  link: { textDecorationLine: 'underline' },
  cards: { ...column, marginVertical: 30 },
});
