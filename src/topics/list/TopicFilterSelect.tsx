import { mdiChevronDown } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ContextMenu } from '@/components/buttons/ContextMenu';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors } from '@/core/theme';
import { device } from '@/platform/device';
import type { TopicFilter } from './topicFilters';

type Props = { current: TopicFilter; filters: TopicFilter[]; onFilterChange: (filter: TopicFilter) => void };

export const TopicFilterSelect = ({ current, filters, onFilterChange }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const pick = (filter: TopicFilter) => {
    setOpen(false);
    onFilterChange(filter);
  };
  return (
    <View style={styles.select}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.button}>
        <Text style={text.title}>{current.name}</Text>
        <Icon path={mdiChevronDown} size={28} />
      </Touchable>
      <ContextMenu
        visible={isOpen}
        data={filters.filter(({ id }) => id !== current.id)}
        keyExtractor={({ id }) => id}
        renderItem={({ name }, index) => (
          <View style={[styles.item, index > 0 && styles.lined]}>
            <Text style={text.body}>{name}</Text>
          </View>
        )}
        onItemPress={pick}
        style={[styles.menu, device.os === 'android' ? styles.inFlow : styles.floating]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  select: { alignItems: 'flex-start', marginHorizontal: space.large, marginTop: space.small },
  button: { flexDirection: 'row', alignItems: 'center', gap: space.xSmall, minHeight: TOUCH_SIZE },
  menu: { width: 220 },
  floating: { top: '100%' },
  // Android gives no touches to what hangs out of the list's header.
  inFlow: { position: 'relative' },
  item: { minHeight: TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: space.large },
  lined: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.silver },
});
