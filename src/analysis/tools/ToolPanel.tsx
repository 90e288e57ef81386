import { mdiHelpCircleOutline } from '@mdi/js';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FastCollapsible } from '@/components/collapsible';
import { AnimatedCollapsedArrow } from '@/components/collapsible/AnimatedCollapsedArrow';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CARD_COLOR } from '../horse-result/sectionLook';
import { type FeatureSlide, FeaturesSlideshow } from './FeaturesSlideshow';
import { CARD_RADIUS } from './toolCards';

export const CARD_MARGIN_HORIZONTAL = 16;

/** Continues a tool's card with what the tool gives, and how to film for it. */
export const ToolPanel = ({ slides, filmingAdvice }: { slides: FeatureSlide[]; filmingAdvice: ReactNode }) => (
  <View style={styles.panel}>
    <Section title={t('Marnfeld.LEARN_MORE')}>
      <FeaturesSlideshow items={slides} parentMarginHorizontal={CARD_MARGIN_HORIZONTAL} />
    </Section>
    <View style={styles.divider} />
    <Section icon={mdiHelpCircleOutline} title={t('Marnfeld.TIPS.HOW_TO_FILM')}>
      <View style={styles.advice}>{filmingAdvice}</View>
    </Section>
  </View>
);

const Section = ({ icon, title, children }: { icon?: string; title: string; children: ReactNode }) => {
  const [isCollapsed, setIsCollapsed] = useState(true);
  return (
    <>
      <Touchable onPress={() => setIsCollapsed(!isCollapsed)} aria-expanded={!isCollapsed} style={styles.header}>
        {icon ? <Icon path={icon} size={18} /> : null}
        <Text style={styles.title}>{title}</Text>
        <AnimatedCollapsedArrow isCollapsed={isCollapsed} />
      </Touchable>
      <FastCollapsible collapsed={isCollapsed} renderContent={() => children} />
    </>
  );
};

const styles = StyleSheet.create({
  panel: { borderBottomLeftRadius: CARD_RADIUS, borderBottomRightRadius: CARD_RADIUS, backgroundColor: CARD_COLOR },
  divider: { height: 1, marginHorizontal: 20, backgroundColor: '#EAEAEA' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 5, padding: 20 },
  title: { flex: 1, fontFamily: font.BOLD, fontSize: font.small, color: colors.richBlack },
  advice: { gap: 16, paddingTop: 18, paddingBottom: 60 },
});
