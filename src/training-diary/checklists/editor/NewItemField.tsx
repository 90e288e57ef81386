import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { useThrottledCallback } from '@/components/hooks';
import { AutoExpandingTextInput } from '@/components/inputs';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAutoCompleteChecklistItems, loadAutoCompleteChecklistItems } from '@/state/training-diary';

const SEARCH_WAIT_MILLISECONDS = 1000;

type Props = {
  onAdd(name: string): void;
  /** There is something to choose from now. */
  onSuggest(): void;
};

export const NewItemField = ({ onAdd, onSuggest }: Props) => {
  const { name, changeName, suggestions, loadSuggestions } = useNewItemName();
  const isSuggesting = suggestions.length > 0;
  const reportSuggestions = useEffectEvent(onSuggest);
  useEffect(() => {
    if (isSuggesting) reportSuggestions();
  }, [isSuggesting]);

  const handleFocus = () => {
    trackDiaryEvent('d_horse_checklist_add_item_textfield_click');
    loadSuggestions();
  };
  const add = () => {
    onAdd(name);
    changeName('');
  };
  return (
    <View style={styles.area}>
      <View style={styles.row}>
        <View style={styles.fieldRoom}>
          <AutoExpandingTextInput
            value={name}
            onChange={changeName}
            onFocus={handleFocus}
            numberOfLines={10}
            autoCapitalize="sentences"
            placeholder={t('TrainingDiary.PACKING_LIST.ADD_NEW_ITEM')}
            style={styles.field}
          />
        </View>
        <Btn text={t('Registration.ADD')} disabled={name === ''} onPress={add} style={styles.button} />
      </View>
      {suggestions.map((suggestion) => (
        <Touchable key={suggestion.name} onPress={() => changeName(suggestion.name)} style={styles.suggestion}>
          <Text style={text.body}>{suggestion.name}</Text>
        </Touchable>
      ))}
    </View>
  );
};

const useNewItemName = () => {
  const dispatch = useAppDispatch();
  const { data: entries, loading } = useAppSelector(getAutoCompleteChecklistItems);
  const [name, setName] = useState('');
  const [searched, setSearched] = useState('');
  const searchSoon = useThrottledCallback<[string]>(setSearched, [], { wait: SEARCH_WAIT_MILLISECONDS });

  const changeName = (typed: string) => {
    setName(typed);
    if (typed === '') setSearched('');
    // An empty text too: it takes the place of one that is still waiting.
    searchSoon(typed);
  };
  const loadSuggestions = () => {
    if (!entries?.length && !loading) dispatch(loadAutoCompleteChecklistItems()).catch(logUnhandled('Checklist'));
  };

  const letters = searched.trim().toUpperCase();
  const suggestions =
    name && searched ? (entries ?? []).filter(({ normalizedName }) => normalizedName.includes(letters)) : [];
  return { name, changeName, suggestions, loadSuggestions };
};

const styles = StyleSheet.create({
  area: { marginTop: space.medium },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.medium },
  fieldRoom: { flex: 1 },
  field: { paddingVertical: 10, borderBottomColor: colors.tovanikGreen, fontFamily: font.REGULAR },
  button: { width: 'auto', minWidth: 80 },
  // Tinted, or they would pass for items of the list.
  suggestion: {
    minHeight: TOUCH_SIZE,
    justifyContent: 'center',
    marginTop: space.xSmall,
    paddingHorizontal: space.medium,
    borderRadius: radius.small,
    backgroundColor: colors.mintGreen,
  },
});
