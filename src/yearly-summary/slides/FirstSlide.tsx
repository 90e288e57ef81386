import { StyleSheet, Text, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { tovanikAppCircleIcon as AppIcon, ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { LinearGradient } from '@/platform/linear-gradient';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useAppSelector } from '@/state/hooks';
import { getUserPhotoAltSizes } from '@/state/profile/selectors';
import { ArrowButton } from '../kit/ArrowButton';
import { MovableView } from '../kit/MoveElementProvider';
import { ShrinkToFit } from '../kit/ShrinkToFit';
import { scaledSize } from '../scaledSize';

const GREEN = '#04AA7B';
const AVATAR = scaledSize(224);
const AVATAR_TOP = 80;

export const FirstSlide = ({ year, onNextSlide }: { year: number; onNextSlide(): void }) => {
  const { top, bottom } = useSafeAreaInsets();
  const photo = useAppSelector(getUserPhotoAltSizes)?.photo256x256;
  return (
    <View style={[styles.slide, { paddingTop: top, paddingBottom: Math.max(bottom + 2, 16) }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      {/* A light behind the face, brightest just above the avatar's middle. */}
      <LinearGradient
        colors={[GREEN, '#1DC394', GREEN]}
        locations={[0.47, 0.73, 1]}
        style={[styles.glow, { height: 1.3 * (top + AVATAR_TOP + AVATAR / 2) }]}
      />
      <ShrinkToFit>
        <View style={styles.avatarPlace}>
          {photo ? (
            <CachedImage source={{ uri: photo }} style={styles.avatar} />
          ) : (
            <AppIcon width={AVATAR} height={AVATAR} />
          )}
          <View style={styles.shine}>
            <ColorfulSvg.Scribbles.ShineBottomLeft width="100%" height="100%" stroke={colors.white} />
          </View>
        </View>
        <View accessible accessibilityRole="header" style={styles.slogan}>
          <Text style={styles.digits}>{String(year).slice(0, 2)}</Text>
          <Text style={styles.digits}>
            {String(year).slice(2)} <Text style={styles.isA}>{t('YearlySummary.SLOGAN.IS_A')}</Text>
          </Text>
          <Text style={styles.wrap}>{t('YearlySummary.SLOGAN.WRAP')}</Text>
        </View>
        <Text style={styles.blurb}>{t('YearlySummary.INTRO.BLURB')}</Text>
      </ShrinkToFit>
      <MovableView id="start-button" initiallyVisible style={styles.start}>
        <ArrowButton text={t('YearlySummary.INTRO.START')} onPress={onNextSlide} />
      </MovableView>
    </View>
  );
};

const styles = StyleSheet.create({
  slide: { flex: 1, backgroundColor: GREEN },
  glow: { position: 'absolute', top: 0, left: 0, right: 0 },
  avatarPlace: { alignSelf: 'center', marginTop: AVATAR_TOP },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  shine: {
    position: 'absolute',
    top: scaledSize(-14),
    right: scaledSize(-14),
    width: scaledSize(56),
    height: scaledSize(56),
    transform: [{ rotate: '180deg' }],
  },
  slogan: { alignItems: 'center', marginTop: scaledSize(20) },
  digits: { fontFamily: font.BOLD, fontSize: scaledSize(90), lineHeight: scaledSize(92), color: colors.white },
  isA: { fontSize: scaledSize(58), color: colors.velor.green },
  wrap: { fontFamily: font.BOLD, fontSize: scaledSize(80), lineHeight: scaledSize(84), color: colors.velor.green },
  blurb: {
    marginVertical: scaledSize(16),
    marginHorizontal: scaledSize(50),
    fontFamily: font.REGULAR,
    fontSize: font.large,
    color: colors.white,
    textAlign: 'center',
  },
  start: { alignSelf: 'center' },
});
