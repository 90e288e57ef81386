import { mdiFormatQuoteOpen } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { FeedQuote } from '@/core/api';
import { colors, font } from '@/core/theme';
import { slideLook } from './slideLook';

export const QuoteBox = ({ quote }: { quote: FeedQuote | null }) =>
  quote && (
    <View style={[slideLook.card, styles.card]}>
      <Icon path={mdiFormatQuoteOpen} size={48} color={colors.tovanikGreen} />
      <View style={styles.words}>
        <Text style={styles.text}>{quote.text}</Text>
        {!!quote.author && <Text style={styles.author}>{`- ${quote.author}`}</Text>}
      </View>
    </View>
  );

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingTop: space.large,
    paddingHorizontal: space.xLarge,
    paddingBottom: space.xxLarge,
  },
  words: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'center', gap: space.small },
  text: { ...text.subtitle, fontSize: font.semiXLarge, lineHeight: 25, textAlign: 'center' },
  author: { ...text.caption, color: colors.deepGreen, textAlign: 'center', textTransform: 'uppercase' },
});
