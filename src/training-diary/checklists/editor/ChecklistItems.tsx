import { mdiClose, mdiPencilOutline } from '@mdi/js';
import { memo, useDeferredValue } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Checkbox } from '@/components/buttons/Checkbox';
import { IconButton } from '@/components/buttons/IconButton';
import { space, text } from '@/components/design';
import { useLeavingRows } from '@/components/hooks';
import type { ChecklistItem } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ItemChanges } from './useItemChanges';

/** They fill the screen; the others follow once it stands. */
const FIRST_ROWS = 15;

type Props = {
  items: ChecklistItem[];
  /** Without them the rows have no tick boxes. */
  ticks?: Record<string, boolean>;
  isBusy: boolean;
  changes: ItemChanges;
};

export const ChecklistItems = ({ items, ticks, isBusy, changes }: Props) => {
  useLeavingRows(items.length);
  const hasOpened = useDeferredValue(true, false);
  return (hasOpened ? items : items.slice(0, FIRST_ROWS)).map((item) => (
    <ItemRow
      key={item.id}
      item={item}
      isTicked={ticks && (ticks[item.id] ?? false)}
      isBusy={isBusy}
      changes={changes}
    />
  ));
};

type RowProps = Pick<Props, 'isBusy' | 'changes'> & { item: ChecklistItem; isTicked?: boolean };

const ItemRow = memo(function ItemRow({ item, isTicked, isBusy, changes }: RowProps) {
  const button = { size: 20, color: colors.slateGray, disabled: isBusy };
  return (
    <View style={styles.row}>
      {isTicked === undefined ? (
        <Text style={[styles.name, styles.alone]}>{item.name}</Text>
      ) : (
        <Checkbox
          value={isTicked}
          onChange={(value) => changes.handleTick(item, value)}
          labelText={item.name}
          labelStyle={styles.name}
          checkboxColor={colors.warmYellow}
          style={styles.tick}
        />
      )}
      <IconButton
        {...button}
        path={mdiPencilOutline}
        accessibilityLabel={`${t('General.EDIT')} ${item.name}`}
        onPress={() => changes.handleRenameItem(item)}
      />
      <IconButton
        {...button}
        path={mdiClose}
        accessibilityLabel={`${t('Calendar.DELETE')} ${item.name}`}
        onPress={() => changes.handleRemoveItem(item)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  // The cross itself, not the finger's area around it, ends where the sheet's content does.
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -space.medium },
  tick: { flex: 1, width: 'auto' },
  name: { ...text.body, color: colors.slateGray },
  alone: { flex: 1, paddingVertical: space.small },
});
