/*
 * Draws the card that presents an analysis tool, with a clip, a title and two buttons, for horses
 * and for riders. Both exported cards fix the mode, the clip and some looks, and leave the rest to
 * one shared card. The buttons take their tracking function from the analytics context, so without
 * a provider above them they still work but report nothing.
 */
import { mdiArrowRight } from '@mdi/js';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { AnalyticsTitle, MarnfeldIconBtn, MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { AiPoweredPill } from '../AiPoweredPill';
import { AnalysisToolMedia, type ToolMedium } from '../AnalysisToolMedia';
import { useAnalysisCreator } from '../useAnalysisCreator';
import { useScopedAnalytics } from './scopedAnalytics';
import { ToolClip } from './ToolClip';
import { NewBadge, ToolName, toolTitles } from './toolLabels';

export const CARD_RADIUS = 15;
/**
 * Width divided by height: a card 300 wide becomes 400 high.
 */
const ASPECT_RATIO = 0.75;

type CardProps = {
  width: number;
  isPaused?: boolean;
  /** "Learn more" in place of "My Analytics". */
  secondaryButtonOpensToolsHome?: boolean;
  style?: StyleProp<ViewStyle>;
  videoStyle?: StyleProp<ViewStyle>;
  buttonsRowStyle?: StyleProp<ViewStyle>;
};

/**
 * The fixed props follow the spread, so they win over anything in `props` with the same name.
 */
export const HorseToolCard = (props: CardProps) => (
  <BaseToolCard {...props} trackingMode={TrackingMode.HORSE} video={AnalysisToolMedia.TORMI_TOOL} darkHeader isNew />
);

export const RiderToolCard = (props: CardProps) => (
  <BaseToolCard {...props} trackingMode={TrackingMode.RIDER} video={AnalysisToolMedia.VELOR_TOOL} />
);

type Props = CardProps & { trackingMode: TrackingMode; video: ToolMedium; darkHeader?: boolean; isNew?: boolean };

/**
 * The title shrinks with the card: at a width of 200 its size is at most 20, and `font.xxLarge`
 * caps it on wide cards.
 */
const BaseToolCard = (props: Props) => {
  // The three styles come last in their arrays, so a screen can override the card's own values,
  // even its width and height.
  const { trackingMode, video, width, darkHeader, isNew, isPaused, style, videoStyle, buttonsRowStyle } = props;
  // The mode serves as a key here, so the values of `TrackingMode` have to match the keys of
  // `toolTitles`.
  const title = toolTitles[trackingMode];
  const color = darkHeader ? colors.richBlack : colors.white;
  return (
    <View role="group" aria-label={title} style={[styles.card, { width, height: width / ASPECT_RATIO }, style]}>
      <ToolClip clip={video} isPaused={isPaused} style={[styles.video, videoStyle]} />
      <View style={styles.header}>
        <AnalyticsTitle textStyle={{ color }} iconStyle={{ color }} />
        <AiPoweredPill color={color} />
      </View>
      {isNew && <NewBadge style={styles.badge} />}
      <ToolName title={title} titleStyle={[styles.title, { fontSize: Math.min(font.xxLarge, width / 10) }]} />
      <View style={[styles.buttons, buttonsRowStyle]}>
        <SecondaryButton opensToolsHome={props.secondaryButtonOpensToolsHome} />
        <CreateAnalysisButton trackingMode={trackingMode} />
      </View>
    </View>
  );
};

/**
 * One flag picks the event, the destination and the label, so these three have to change together.
 */
const SecondaryButton = ({ opensToolsHome }: { opensToolsHome?: boolean }) => {
  const trackEvent = useScopedAnalytics();
  const open = () => {
    trackEvent?.(opensToolsHome ? 'learn_more_press' : 'my_analytics_press');
    NavigationShortcuts.marnfeld[opensToolsHome ? 'toolsHome' : 'myAnalytics']();
  };
  return (
    <MarnfeldIconBtn
      faIcon={mdiArrowRight}
      text={t(opensToolsHome ? 'Marnfeld.LEARN_MORE' : 'Marnfeld.MY_ANALYTICS_TITLE')}
      onPress={open}
      style={[styles.button, styles.secondary]}
    />
  );
};

const CreateAnalysisButton = ({ trackingMode }: { trackingMode: TrackingMode }) => {
  const trackEvent = useScopedAnalytics();
  const { createAnalysis, isExecuting } = useAnalysisCreator();
  // The press is reported before the creation begins, so it counts even if no analysis comes of
  // it. The spinner follows `isExecuting`, not this function.
  const start = () => {
    trackEvent?.('start_press');
    createAnalysis({ trackingMode });
  };
  return (
    <MarnfeldSpinnerBtn
      text={t('Marnfeld.STATS_CARD.START_ANALYSIS')}
      showSpinner={isExecuting}
      onPress={start}
      style={styles.button}
    />
  );
};

/**
 * The header's automatic bottom margin takes up the free height and so pushes the badge, the title
 * and the buttons to the lower edge. `flex: 1` shares the row equally between both buttons.
 */
const styles = StyleSheet.create({
  card: { padding: space.large },
  video: { borderTopLeftRadius: CARD_RADIUS, borderTopRightRadius: CARD_RADIUS },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 'auto' },
  badge: { marginBottom: space.xSmall },
  title: { letterSpacing: -0.5 },
  buttons: { flexDirection: 'row', gap: space.small, marginTop: space.medium },
  button: { flex: 1, minHeight: 56, paddingHorizontal: space.small },
  secondary: { backgroundColor: colors.white },
});
