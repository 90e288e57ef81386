import { mdiCheckCircleOutline, mdiChevronRight } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

type Props = {
  /** A "link" leads to another screen; a "choice" is a white pill on an overlay's grey panel. */
  look: 'link' | 'choice';
  photoElement: ReactNode;
  name: string;
  detail?: string | null;
  /** Stands beside a check mark on the row that is chosen already. */
  chosenText?: string;
  onPress(): void;
};

/** A person or a horse in a list. */
export const PhotoRow = ({ look, photoElement, name, detail, chosenText, onPress }: Props) => (
  <Touchable onPress={onPress} activeOpacity={0.8} style={[styles.row, styles[look]]}>
    {photoElement}
    <View style={styles.texts}>
      <Text numberOfLines={look === 'link' ? 2 : 1} style={styles.name}>
        {name}
      </Text>
      {detail ? (
        <Text numberOfLines={1} style={styles.detail}>
          {detail}
        </Text>
      ) : null}
    </View>
    {chosenText ? (
      <View style={styles.chosen}>
        <Icon path={mdiCheckCircleOutline} size={18} color={colors.tovanikGreen} />
        <Text style={text.label}>{chosenText}</Text>
      </View>
    ) : null}
    {look === 'link' && <Icon path={mdiChevronRight} color={colors.slateGray} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  link: { paddingVertical: space.medium, borderBottomWidth: 1, borderBottomColor: '#EEEEEE' },
  choice: {
    marginTop: space.large,
    padding: space.small,
    paddingRight: space.large,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  name: { ...text.body, fontFamily: font.BOLD },
  detail: { ...text.caption, fontFamily: font.ITALIC, color: colors.velor.bodyText },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: space.xSmall },
});
