import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { KeyboardReservedSpace } from '@/components/layout/KeyboardReservedSpace';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { GrowingTextInput } from '@/platform/growing-text-input';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { AuthEvents } from '@/state/session';

/** `giveBack` returns a text that could not be sent to the input. */
export type SendMessage = (text: string, giveBack: () => void) => void;

type Props = { chatID: string; onSend: SendMessage };

/** What is written but not sent, by chat. */
const drafts = new Map<string, string>();
AuthEvents.signedOut.addListener(() => drafts.clear());

export const Composer = ({ chatID, onSend }: Props) => {
  const [typed, setTyped] = useState(drafts.get(chatID) ?? '');
  useEffect(() => {
    drafts.set(chatID, typed);
  }, [chatID, typed]);
  const { bottom } = useSafeAreaInsets();
  const message = typed.trim();
  const alone = useOneAtATime('Composer');
  const send = () =>
    alone(() => {
      setTyped('');
      onSend(message, () => setTyped((since) => (since ? `${message}\n${since}` : message)));
    });
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <GrowingTextInput
          multiline
          value={typed}
          onChangeText={setTyped}
          placeholder={t('Inbox.PLACEHOLDER')}
          placeholderTextColor={colors.steelGray}
          aria-label={t('Inbox.PLACEHOLDER')}
          autoCapitalize="sentences"
          style={styles.input}
        />
        <Touchable onPress={send} disabled={!message} style={[styles.send, !message && styles.idle]}>
          <Text style={styles.sendText}>{t('Inbox.SEND')}</Text>
        </Touchable>
      </View>
      <View style={{ minHeight: bottom }}>
        <KeyboardReservedSpace />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.softGreen, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.small,
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
  },
  input: {
    ...text.body,
    flex: 1,
    minHeight: TOUCH_SIZE,
    maxHeight: 128,
    paddingHorizontal: space.large,
    paddingTop: 11,
    paddingBottom: 11,
    borderRadius: TOUCH_SIZE / 2,
    backgroundColor: colors.mintGreen,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  send: {
    height: TOUCH_SIZE,
    justifyContent: 'center',
    paddingHorizontal: space.large,
    borderRadius: radius.pill,
    backgroundColor: colors.deepGreen,
  },
  idle: { backgroundColor: colors.lightgray },
  sendText: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.white },
});
