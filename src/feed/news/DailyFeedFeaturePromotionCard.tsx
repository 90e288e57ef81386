import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { ColorfulSvg } from '@/components/icons';
import { i18n, t } from '@/core/i18n';
import { colors, font, size } from '@/core/theme';
import { trackSimpleEvent } from '@/core/usageEvents';
import { NavigationService } from '@/navigator/NavigationService';
import { CachedImage } from '@/platform/cached-image';
import { getStore } from '@/state/getStore';
import { loadHorseDailyFeeds, loadMyHorses } from '@/state/training-diary';
import { EditHorseTab } from '@/training-diary/EditHorseTab';
import { HorseNavigation } from '@/training-diary/HorseNavigation';
import { INSIDE_STABLE_POSTER } from './posters';
import { slideLook } from './slideLook';

const TAG = 'HorseDailyFeed';
const { TapHere, TopRightArrowDown, Wave } = ColorfulSvg.Scribbles;

const openDailyFeed = async (isInFront: () => boolean) => {
  const { dispatch } = getStore();
  trackSimpleEvent('daily_feed_feature_banner_click', TAG);
  const horses = await dispatch(loadMyHorses());
  if (!isInFront()) return;
  const horse = horses.find(({ allowedActions }) => allowedActions.createBooking);
  if (!horse) {
    HorseNavigation.goToCreateHorseScreen();
    return;
  }
  await dispatch(loadHorseDailyFeeds(horse.id));
  if (isInFront()) NavigationService.navigate('EditHorse', { horseId: horse.id, initialTab: EditHorseTab.DAILY_FEED });
};

export const DailyFeedFeaturePromotionCard = () => {
  const navigation = useNavigation();
  const runAlone = useOneAtATime(TAG);
  const isSwedish = i18n.locale === 'sv';
  return (
    <Touchable
      activeOpacity={0.85}
      onPress={() => runAlone(() => openDailyFeed(navigation.isFocused))}
      style={[slideLook.card, styles.card]}
    >
      <View style={styles.words}>
        <TopRightArrowDown {...mark(30, 30)} style={isSwedish ? styles.cornerArrow : styles.arrow} />
        <Text style={styles.title}>{t('DailyFeedPromotionBanner.TITLE')}</Text>
        <View style={styles.subTitlePlace}>
          <Text style={styles.subTitle}>{t('DailyFeedPromotionBanner.SUB_TITLE')}</Text>
          <Wave {...(isSwedish ? mark(60, 6) : mark(100, 10))} style={isSwedish && styles.hangingWave} />
        </View>
        <Text style={styles.message}>{t('DailyFeedPromotionBanner.MESSAGE')}</Text>
      </View>
      <View>
        <CachedImage source={{ uri: INSIDE_STABLE_POSTER }} resizeMode="cover" style={styles.poster} />
        <TapHere {...mark(38, 38)} style={styles.tapHere} />
      </View>
    </Touchable>
  );
};

const mark = (width: number, height: number) => ({ width, height, fill: colors.warmYellow });

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: size.isSmall ? space.medium : space.large,
    backgroundColor: colors.brightPurple,
  },
  words: { flex: 1, gap: space.xSmall, paddingTop: space.large },
  arrow: { position: 'absolute', top: -18, left: 60 },
  cornerArrow: { position: 'absolute', top: -16, left: 0, transform: [{ scaleX: -1 }] },
  title: { ...text.caption, fontFamily: font.BOLD, fontSize: size.isSmall ? 11 : font.xSmall, color: colors.white },
  subTitlePlace: { alignSelf: 'flex-start', marginBottom: space.xSmall },
  subTitle: { ...text.title, fontSize: font.semiXXLarge, lineHeight: 26, color: colors.white },
  hangingWave: { position: 'absolute', right: 0, bottom: -6 },
  message: { ...(size.isSmall ? text.caption : text.label), color: colors.white },
  poster: { width: 130, height: 130, borderRadius: 65, backgroundColor: colors.white20 },
  tapHere: { position: 'absolute', top: -30, right: -6 },
});
