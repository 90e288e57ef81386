import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { PromiseDialogProvider } from '@/components';
import { loadTexts } from '@/core/i18n/loadTexts';
import { logUnhandled } from '@/core/log';
import { loadFonts } from '@/core/theme';
import { launchScreen } from '@/platform/launch-screen';
import { ModalHost } from '@/platform/modal-host';
import { SafeAreaProvider } from '@/platform/safe-area';

type Page = { pieces: Record<string, ComponentType> };

const pages: Record<string, () => Promise<Page>> = {
  marnfeld: () => import('./marnfeld'),
  'horse-figures': () => import('@/analysis/horseFigureSheet'),
  layout: () => import('./layout'),
  header: () => import('./header'),
  dialogs: () => import('./dialogs'),
  'screen-states': () => import('./screen-states'),
  toasts: () => import('./toasts'),
  collapsible: () => import('./collapsible'),
  buttons: () => import('./buttons'),
  icons: () => import('./icons'),
  lists: () => import('./lists'),
  cards: () => import('./cards'),
  images: () => import('./images'),
  inputs: () => import('./inputs'),
  dates: () => import('./dates'),
  calendars: () => import('./calendars'),
  pickers: () => import('./pickers'),
  photos: () => import('./photos'),
  'trainer-card': () => import('./trainer-card'),
  shell: () => import('./shell'),
  'rider-figures': () => import('./rider-figures'),
};

const wanted = new URLSearchParams(globalThis.location?.search);

/** Shows the kit's parts side by side: `?page=dialogs`, and `&piece=NAME` for one alone. */
export const Root = () => (
  <SafeAreaProvider>
    <ModalHost>
      <PromiseDialogProvider>
        <Pieces />
      </PromiseDialogProvider>
    </ModalHost>
  </SafeAreaProvider>
);

const Pieces = () => {
  const [pieces, setPieces] = useState<Page['pieces']>({});
  useEffect(() => {
    const load = async () => {
      await Promise.all([loadTexts(), loadFonts()]);
      const page = await pages[wanted.get('page') ?? 'buttons']?.();
      setPieces(page?.pieces ?? {});
      launchScreen.hide();
    };
    load().catch(logUnhandled('Gallery'));
  }, []);
  const only = wanted.get('piece');
  if (only) {
    const Piece = pieces[only];
    return Piece ? <Piece /> : null;
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <PageLinks />
      {Object.entries(pieces).map(([name, Piece]) => (
        <Section key={name} name={name} Piece={Piece} />
      ))}
    </ScrollView>
  );
};

const PageLinks = () => (
  <View style={styles.links}>
    {Object.keys(pages)
      .sort()
      .map((name) => (
        <Text key={name} role="link" onPress={() => globalThis.location.assign(`?page=${name}`)} style={styles.link}>
          {name}
        </Text>
      ))}
  </View>
);

const Section = ({ name, Piece }: { name: string; Piece: ComponentType }) => (
  <>
    <Text style={styles.name}>{name}</Text>
    <Piece />
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  content: { padding: 16, gap: 12 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 6 },
  link: { color: '#21605a', fontSize: 13, textDecorationLine: 'underline' },
  name: { marginTop: 16, color: '#7a7e82', fontSize: 12 },
});
