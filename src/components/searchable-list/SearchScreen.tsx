import { useCallback, useMemo, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { answerAndClose } from '@/components/answerAndClose';
import { space, text } from '@/components/design';
import { SearchHeader } from '@/components/header/SearchHeader';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { keyboard } from '@/platform/keyboard';
import { SEARCH_ROW_HEIGHT, SearchRow } from './SearchRow';
import { findItems, type SearchItem, textOf } from './searchItem';

/** Read once, when the screen opens. */
export type SearchScreenParams = {
  searchList: readonly SearchItem[];
  /** Hears the chosen item; without it the form field `fieldName` is set to it. */
  action?(item: SearchItem): unknown;
  setFieldValue?(name: string, item: SearchItem): unknown;
  fieldName?: string;
  headerTitle?: string;
};

type Props = {
  navigation: { isFocused: () => boolean; goBack: () => void };
  route: { params: SearchScreenParams };
};

/** One item out of a long list. */
export default function SearchScreen({ navigation, route }: Props) {
  const [{ searchList, action, setFieldValue, fieldName, headerTitle }] = useState(route.params);
  const [filter, setFilter] = useState('');
  const items = useMemo(() => findItems(searchList, filter.trim()), [searchList, filter]);

  const choose = useCallback(
    (item: SearchItem) =>
      answerAndClose(navigation, () => {
        if (action) action(item);
        else if (fieldName) setFieldValue?.(fieldName, item);
      }),
    [navigation, action, setFieldValue, fieldName],
  );

  return (
    <View style={styles.screen}>
      <SearchHeader
        navigation={navigation}
        title={headerTitle ?? t('General.COUNTRIES')}
        backText={t('General.END')}
        onSearch={setFilter}
        onClean={() => setFilter('')}
      />
      <SyncSafeAreaView edges={SIDES} style={styles.screen}>
        <FlatList
          data={items}
          keyExtractor={keyOf}
          renderItem={({ item }) => <SearchRow item={item} text={textOf(item)} onPress={choose} />}
          ListEmptyComponent={<Text style={styles.empty}>{t('Trainers.NOT_FOUND')}</Text>}
          getItemLayout={placeOf}
          initialNumToRender={40}
          keyboardShouldPersistTaps="handled"
          {...keyboard.closeByDrag}
        />
      </SyncSafeAreaView>
    </View>
  );
}

const SIDES = ['left', 'right', 'bottom'] as const;

const keyOf = (item: SearchItem) => ('id' in item && item.id !== undefined ? String(item.id) : textOf(item));

const placeOf = (_: unknown, index: number) => ({
  length: SEARCH_ROW_HEIGHT,
  offset: SEARCH_ROW_HEIGHT * index,
  index,
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  empty: { ...text.subtitle, marginTop: space.xxLarge, textAlign: 'center' },
});
