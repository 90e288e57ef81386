import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { BlurhashFastImage } from '@/components/images/BlurhashFastImage';
import { type Pace, TrackingMode } from '@/core/api/records/analyses';
import { i18n, t } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import { getPaceName } from '../../../vocabulary';
import { NewAnalysisPrompt } from '../../NewAnalysisPrompt';
import { progressLook } from '../../progressLook';

const IMAGE_URL_EN = `${webAddresses.assets}/assets/img/marnfeld/progress/progress-fancy-placeholder-en.png`;
const IMAGE_URL_SV = `${webAddresses.assets}/assets/img/marnfeld/progress/progress-fancy-placeholder-sv.png`;
const IMAGE_BLURHASH = 'A4RyseS}_4NG';

type Props = { containerWidth: number; pace: Pace };

export const PerformanceProgressFancyPlaceholder = ({ containerWidth, pace }: Props) => (
  <View style={[styles.column, { width: containerWidth - 44 }]}>
    <NewAnalysisPrompt
      trackingMode={TrackingMode.RIDER}
      reason={t('Marnfeld.PROGRESS.FANCY_PLACEHOLDER.TITLE', { pace: getPaceName(pace).toLocaleLowerCase() })}
    />
    <BlurhashFastImage
      source={{ uri: i18n.locale === 'sv' ? IMAGE_URL_SV : IMAGE_URL_EN }}
      blurhash={IMAGE_BLURHASH}
      style={styles.picture}
    />
    <Text style={progressLook.message}>{t('Marnfeld.PROGRESS.FANCY_PLACEHOLDER.MESSAGE')}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignSelf: 'center', paddingBottom: space.xxLarge },
  picture: { aspectRatio: 305 / 172, marginBottom: space.xLarge, borderRadius: 10, overflow: 'hidden' },
});
