import { mdiArrowRight, mdiClose } from '@mdi/js';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AiPoweredPill } from '@/analysis/AiPoweredPill';
import { RiderFigure } from '@/analysis/RiderFigure';
import { badAngle } from '@/analysis/vocabulary';
import { IconButton, Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { FocusAwareStatusBar } from '@/components/header';
import { BlurhashVideo } from '@/components/images';
import { SyncSafeAreaView } from '@/components/layout';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import { Orientation, type RiderMetrics } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font, size } from '@/core/theme';

const PAGE_PADDING = 16;
const BOX_PADDING = 20;

const sampleMetrics: RiderMetrics = {
  lowerLegL: 10,
  headPitchL: 16,
  foreArmPoseL: 93,
  upperArmPoseL: 23,
  upperBodyPitchL: 3,
  hipDrop: badAngle,
  headTilt: badAngle,
  kneeDrop: badAngle,
  ankleDrop: badAngle,
  elbowDrop: badAngle,
  lowerLegR: badAngle,
  headPitchR: badAngle,
  foreArmPoseR: badAngle,
  shoulderDrop: badAngle,
  upperArmPoseR: badAngle,
  upperBodyTilt: badAngle,
  upperBodyPitchR: badAngle,
};

type Props = {
  videoUrl: string;
  videoBlurhash: string;
  titleText: string;
  startText: string;
  skipText: string;
  onStart: () => void;
  onClose: () => void;
  onSkip: () => void;
};

export const OnboardingAnalyticsSlide = (props: Props) => {
  const { videoUrl, videoBlurhash, titleText, startText, skipText, onStart, onClose, onSkip } = props;
  const innerWidth = useWindowDimensions().width - 2 * (PAGE_PADDING + BOX_PADDING);
  return (
    <SyncSafeAreaView style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <BlurhashVideo
        source={videoUrl}
        blurhash={videoBlurhash}
        muted
        repeat
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.page}>
        <View style={styles.header}>
          <AiPoweredPill />
          <IconButton path={mdiClose} color={colors.white} accessibilityLabel={t('General.CLOSE')} onPress={onClose} />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          {titleText}
        </Text>
        <View style={styles.box}>
          <View style={styles.offer}>
            <RiderFigure
              facing={Orientation.LEFT}
              metrics={sampleMetrics}
              width={0.45 * innerWidth}
              height={innerWidth * RiderFigure.ASPECT_RATIO}
            />
            <Text style={styles.message}>{t('Marnfeld.ONBOARDING.MESSAGE')}</Text>
          </View>
          <MarnfeldIconBtn faIcon={mdiArrowRight} text={startText} onPress={onStart} style={styles.start} />
          <Touchable onPress={onSkip} style={styles.skip}>
            <Text style={styles.skipText}>{skipText}</Text>
          </Touchable>
        </View>
      </View>
    </SyncSafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.darkBlueGreen },
  page: { flex: 1, padding: PAGE_PADDING, paddingTop: space.small },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    marginBottom: 'auto',
    fontFamily: font.BOLD,
    fontSize: size.isSmall ? 24 : font.xxLarge,
    lineHeight: size.isSmall ? 28 : 38,
    color: colors.white,
    textShadowColor: 'rgba(0, 0, 0, 0.35)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 8,
  },
  box: { paddingHorizontal: BOX_PADDING, borderRadius: radius.card, backgroundColor: colors.white },
  offer: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  message: { ...text.label, flex: 1, lineHeight: 20, color: colors.richBlack },
  start: { minHeight: 52 },
  skip: { minHeight: TOUCH_SIZE + space.small, justifyContent: 'center' },
  skipText: { ...text.label, textAlign: 'center' },
});
