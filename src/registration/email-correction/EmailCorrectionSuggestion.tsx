/*
 * Asks whether another address was meant and hands that address to the parent when it is pressed.
 * `correction` alone opens and closes the line, while its words come from the latest correction
 * that was not null.
 */
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { FastCollapsible } from '@/components/collapsible';
import { t } from '@/core/i18n/first';
import { colors, font } from '@/core/theme';
import type { EmailCorrection } from './findEmailCorrection';

type Props = {
  correction: EmailCorrection | null;
  onAcceptCorrection: (email: string) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  emailTextStyle?: StyleProp<TextStyle>;
  correctionTextStyle?: StyleProp<TextStyle>;
};

export const EmailCorrectionSuggestion = ({
  correction,
  onAcceptCorrection,
  style,
  textStyle,
  emailTextStyle,
  correctionTextStyle,
}: Props) => {
  const shown = useLatestOf(correction);

  // Gets a new identity only when the shown correction, the handler or a text style changes.
  // Before the first correction it gives null, as there is nothing to show yet.
  const renderContent = useCallback(
    () =>
      shown && (
        <Text style={[styles.line, textStyle]}>
          {t('Registration.CORRRECT_EMAIL.DID_YOU_MEAN')}{' '}
          <Text
            accessibilityRole="button"
            onPress={() => onAcceptCorrection(shown.email)}
            style={[styles.email, emailTextStyle]}
          >
            {shown.userName}@<Text style={[styles.domain, correctionTextStyle]}>{shown.domain}</Text>
          </Text>
          ?
        </Text>
      ),
    [shown, onAcceptCorrection, textStyle, emailTextStyle, correctionTextStyle],
  );

  return <FastCollapsible collapsed={!correction} renderContent={renderContent} style={style} />;
};

/** Keeps the text in place while the line closes. */
const useLatestOf = (correction: EmailCorrection | null) => {
  const [latest, setLatest] = useState(correction);
  // Set while rendering, not in an effect, so React renders again with the new correction before
  // anything is drawn. The comparison is by reference and ends the repetition: on the second pass
  // `latest` is the same object.
  if (correction && correction !== latest) setLatest(correction);
  return correction ?? latest;
};

const styles = StyleSheet.create({
  line: { paddingVertical: 8, fontFamily: font.REGULAR, fontSize: font.small, lineHeight: 20, color: colors.richBlack },
  email: { textDecorationLine: 'underline' },
  domain: { fontFamily: font.BOLD },
});
