import { mdiLicense, mdiShareVariant } from '@mdi/js';
import { Text, View } from 'react-native';
import { FormattedText } from '@/components/cards/FormattedText';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { Icon } from '@/components/icons/Icon';
import { MarnfeldIconBtn } from '@/components/marnfeld/MarnfeldIconBtn';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { LinearGradient } from '@/platform/linear-gradient';
import { useBlink } from '../kit/motion';
import { Shining } from '../kit/Shining';
import { ShrinkToFit } from '../kit/ShrinkToFit';
import { CreateAnalysisButton } from '../slides/CreateAnalysisButton';
import { VelorSlideIcon } from '../slides/VelorSlideIcon';
import { onScreenStyles, PICTURE_GREEN, type PictureStyles, sharedStyles } from './pictureStyles';
import { type SharedSummary, type ShareItem, shareItemsOf, topPlaceOf } from './shareItems';

type Props = { year: number; summary: SharedSummary; forSharing?: boolean; onShare?(): void };
type Styled = { styles: PictureStyles };

/** The picture of the year: on the screen, or as it is shared. */
export const ShareLayout = ({ year, summary, forSharing = false, onShare }: Props) => {
  const styles = forSharing ? sharedStyles : onScreenStyles;
  const items = shareItemsOf(summary);
  const topPlace = topPlaceOf(summary);
  return (
    <LinearGradient
      // Dark at the top, where the neon headings stand.
      colors={[PICTURE_GREEN, '#01D79A']}
      locations={[0.387, 0.999]}
      style={forSharing ? styles.sheet : styles.panel}
    >
      <ShrinkToFit>
        <Header year={year} styles={styles} />
        {topPlace !== null && <ShareSlideTopPlace topPlace={topPlace} blinks={!forSharing} styles={styles} />}
        <View style={styles.items}>
          {items.map((item) => (
            <Item key={item.kind} {...item} styles={styles} />
          ))}
          {items.length === 0 && <Text style={styles.empty}>{t('YearlySummary.SHARE.EMPTY', { year: year + 1 })}</Text>}
        </View>
      </ShrinkToFit>
      {!forSharing && (
        <View style={styles.action}>
          {items.length > 0 ? (
            <MarnfeldIconBtn
              text={t('YearlySummary.SHARE.ACTION')}
              faIcon={mdiShareVariant}
              onPress={onShare}
              style={styles.button}
            />
          ) : (
            <CreateAnalysisButton style={styles.button} />
          )}
        </View>
      )}
    </LinearGradient>
  );
};

const Header = ({ year, styles }: Styled & { year: number }) => (
  <View
    accessible
    accessibilityRole="header"
    accessibilityLabel={`${t('YearlySummary.MY_TRASK_YEAR')} ${year}`}
    style={styles.header}
  >
    <Text style={styles.heading}>{t('YearlySummary.SHARE.MY')}</Text>
    <ColorfulSvg.TovanikLogo style={styles.logo} />
    <Text style={styles.heading}>{t('YearlySummary.SHARE.TRASK_YEAR')}</Text>
    <View style={styles.yearRow}>
      <Text style={styles.digits}>{String(year)[0]}</Text>
      <View>
        <Text style={styles.digits}>{String(year)[1]}</Text>
        <View style={styles.award}>
          <Icon path={mdiLicense} size={23} color={colors.white} />
        </View>
      </View>
      <Text style={styles.digits}>{String(year).slice(2)}</Text>
    </View>
  </View>
);

const ShareSlideTopPlace = ({ topPlace, blinks, styles }: Styled & { topPlace: number; blinks: boolean }) => (
  <View style={styles.topPlace}>
    <Shining size={styles.shineSize} color={useBlink(200, 100, blinks) ? colors.velor.green : colors.white}>
      <FormattedText style={styles.topText} strongStyle={styles.strong}>
        {t('YearlySummary.SHARE.TOP_RIDER', { topPlace })}
      </FormattedText>
    </Shining>
  </View>
);

const drawings = {
  logged: ColorfulSvg.Calendar,
  planned: ColorfulSvg.Pencil,
  digital: ColorfulSvg.HorseBackRiding,
  gps: ColorfulSvg.MapMarker,
};

const Item = ({ kind, title, subtitle, styles }: Styled & ShareItem) => {
  const Drawing = kind === 'analyses' ? null : drawings[kind];
  return (
    <View accessible style={styles.item}>
      {Drawing ? <Drawing style={styles.icon} /> : <VelorSlideIcon size={28} />}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      </View>
    </View>
  );
};
