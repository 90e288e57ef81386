import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { Card } from '@/components/layout/Card';
import { logUnhandled } from '@/core/log';
import { openLink } from '@/core/openLink';
import { colors, font } from '@/core/theme';

export const TextPage = ({ heading, children }: PropsWithChildren<{ heading: string }>) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Card style={styles.card}>
      <Text accessibilityRole="header" style={[pageText, styles.heading]}>
        {heading}
      </Text>
      {children}
    </Card>
  </ScrollView>
);

export const Lnk = ({ link, text: shown = link }: { link: string; text?: string }) => (
  <Text accessibilityRole="link" onPress={() => openLink(link).catch(logUnhandled('Lnk'))} style={styles.link}>
    {shown}
  </Text>
);

const LINE_HEIGHT = 20;

export const pageText = { ...text.label, lineHeight: LINE_HEIGHT };

const styles = StyleSheet.create({
  page: { backgroundColor: colors.bgGreen },
  content: { padding: space.large },
  card: { gap: LINE_HEIGHT, paddingVertical: LINE_HEIGHT },
  heading: { fontFamily: font.BOLD },
  link: { fontFamily: font.BOLD, color: colors.richBlack },
});
