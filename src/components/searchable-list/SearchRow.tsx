import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { colors, font } from '@/core/theme';
import type { SearchItem } from './searchItem';

/** The same for every row, so that the list places them without measuring. */
export const SEARCH_ROW_HEIGHT = 44;

type Props = { item: SearchItem; text: string; onPress: (item: SearchItem) => void };

export const SearchRow = memo(function SearchRow({ item, text, onPress }: Props) {
  return (
    <Touchable onPress={() => onPress(item)} style={styles.row}>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    height: SEARCH_ROW_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.tovanikGreen,
  },
  text: { fontFamily: font.REGULAR, fontSize: 14, lineHeight: 17, color: colors.black },
});
