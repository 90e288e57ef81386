import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { colors, font } from '@/core/theme';
import { dashboardStyles } from '../dashboardStyles';
import { RadiusCard } from '../RadiusCard';

export const SIDE_MARGIN = 20;
export const SWITCH_BAR_HEIGHT = 60;

export const AnalyticsPage = ({ children }: { children: ReactNode }) => (
  <ScrollView style={dashboardStyles.screen} contentContainerStyle={styles.page}>
    {children}
  </ScrollView>
);

type KeyFiguresProps = {
  figures: { title: string; value: string }[];
  /** They are still those of the tab before. */
  areOutdated: boolean;
};

export const KeyFigures = ({ figures, areOutdated }: KeyFiguresProps) => (
  <View style={styles.figures}>
    {figures.map(({ title, value }) => (
      <View
        key={title}
        accessible
        accessibilityRole="summary"
        accessibilityLabel={`${title}: ${value}`}
        style={styles.figure}
      >
        <Text style={styles.figureTitle}>{title}</Text>
        <Text style={[text.title, areOutdated && styles.outdated]}>{value}</Text>
      </View>
    ))}
  </View>
);

type HeadingProps = { title: string; link?: { text: string; onPress(): void } };

export const SectionHeading = ({ title, link }: HeadingProps) => (
  <View style={styles.headingRow}>
    <Text accessibilityRole="header" style={[dashboardStyles.heading, styles.heading]}>
      {title}
    </Text>
    {link && (
      <Touchable onPress={link.onPress} style={styles.link}>
        <Text style={styles.linkText}>{link.text}</Text>
        <ColorfulSvg.ArrowTip.Right width={20} height={20} fill={colors.deepGreen} />
      </Touchable>
    )}
  </View>
);

type ChartCardProps = {
  color: string;
  height: number;
  isLoading: boolean;
  hasFailed: boolean;
  onTryAgain(): void;
  children: ReactNode;
};

/** Keeps its height in every state, so that the page stays where it is scrolled to. */
export const ChartCard = ({ color, height, isLoading, hasFailed, onTryAgain, children }: ChartCardProps) => (
  <RadiusCard style={[styles.card, { minHeight: height, backgroundColor: hasFailed ? colors.white : color }]}>
    {hasFailed ? <LoadFailure onTryAgain={onTryAgain} style={styles.failure} /> : children}
    {isLoading && <LoadingScreen size="large" containerStyle={styles.loader} />}
  </RadiusCard>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: SIDE_MARGIN, paddingTop: SIDE_MARGIN, paddingBottom: SWITCH_BAR_HEIGHT + space.medium },
  figures: { flexDirection: 'row', gap: space.medium },
  figure: { flex: 1, justifyContent: 'space-between', gap: 2 },
  figureTitle: { ...text.caption, fontFamily: font.BOLD, fontSize: font.xxSmall, textTransform: 'uppercase' },
  outdated: { opacity: 0.25 },
  headingRow: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', marginTop: space.small },
  heading: { flex: 1 },
  link: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', paddingLeft: space.small },
  linkText: { ...text.label, color: colors.deepGreen },
  card: { marginVertical: space.xSmall, padding: 0 },
  failure: { flexGrow: 1 },
  loader: { position: 'absolute', inset: 0, borderRadius: 6, backgroundColor: 'rgba(255, 255, 255, 0.75)' },
});
