import { mdiCheck, mdiPlus } from '@mdi/js';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import type { ChecklistRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NotScrollableSectionList } from './NotScrollableSectionList';
import {
  type ChecklistAuthors,
  type ChecklistSection,
  type ListWithAuthor,
  useChecklistSections,
} from './useChecklistSections';

type Props = {
  lists: ChecklistRecord[];
  authors?: ChecklistAuthors;
  selectedChecklistId?: string;
  /** Without an id for "New list". */
  onSelectedChecklistIdChange(id?: string): void;
  /** False inside another scrolling view. */
  useSectionList?: boolean;
};

export const ChecklistsList = ({
  lists,
  authors,
  selectedChecklistId,
  onSelectedChecklistIdChange,
  useSectionList = true,
}: Props) => {
  const sections = useChecklistSections(lists, authors);
  const newList = <NewListRow onPress={() => onSelectedChecklistIdChange()} />;
  const drawHeader = ({ name }: ChecklistSection) => (
    <Text accessibilityRole="header" style={styles.header}>
      {name}
    </Text>
  );
  const drawList = (list: ListWithAuthor) => (
    <ListRow
      list={list}
      isChosen={list.id === selectedChecklistId}
      onPress={() => onSelectedChecklistIdChange(list.id)}
    />
  );

  return useSectionList ? (
    <SectionList
      sections={sections}
      ListHeaderComponent={newList}
      renderSectionHeader={({ section }) => drawHeader(section)}
      renderItem={({ item }) => drawList(item)}
      stickySectionHeadersEnabled={false}
      initialNumToRender={20}
      contentContainerStyle={styles.content}
    />
  ) : (
    <NotScrollableSectionList
      sections={sections}
      ListHeaderComponent={newList}
      renderSectionHeader={drawHeader}
      renderItem={drawList}
      style={styles.content}
    />
  );
};

const NewListRow = ({ onPress }: { onPress(): void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <View style={[styles.disc, styles.plus]}>
      <Icon path={mdiPlus} color={colors.white} />
    </View>
    <Text style={styles.name}>{t('TrainingDiary.PACKING_LIST.NEW_LIST')}</Text>
  </Touchable>
);

type ListRowProps = { list: ListWithAuthor; isChosen: boolean; onPress(): void };

const ListRow = ({ list: { author, name, items }, isChosen, onPress }: ListRowProps) => (
  <Touchable onPress={onPress} aria-selected={isChosen} style={[styles.row, styles.line]}>
    {author}
    <Text numberOfLines={2} style={styles.name}>
      {items.length > 0 ? `${name} (${items.length})` : name}
    </Text>
    {isChosen && (
      <View style={[styles.disc, styles.mark]}>
        <Icon path={mdiCheck} size={20} color={colors.white} />
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  content: { padding: space.large },
  header: { marginTop: 32, marginBottom: 10, fontFamily: font.BOLD, fontSize: font.small, color: colors.richBlack },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.medium },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.tovanikGreen },
  name: { ...text.label, flex: 1, color: colors.richBlack },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.tovanikGreen,
  },
  plus: { width: 40, height: 40 },
  mark: { width: 30, height: 30 },
});
