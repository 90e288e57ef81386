import { mdiChevronRight } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { Icon } from '@/components/icons';
import { ClearCross, lineFieldLook } from '@/components/inputs';
import { spokenField } from '@/components/spokenField';
import type { HorseParameterItem } from '@/core/api';
import { colors } from '@/core/theme';

type Props = {
  value: number | null | undefined;
  placeholder: string;
  items: readonly HorseParameterItem[];
  onNavigateToSelectScreen: () => void;
  onClear: () => void;
  isReadOnly: boolean;
};

export const SelectInput = ({ value, placeholder, items, onNavigateToSelectScreen, onClear, isReadOnly }: Props) => {
  const name = items.find(({ id }) => id === value)?.name;
  const hasValue = value != null;
  return (
    <View>
      <Touchable
        onPress={onNavigateToSelectScreen}
        disabled={isReadOnly}
        accessibilityLabel={spokenField(placeholder, name)}
        style={[lineFieldLook.box, styles.field]}
      >
        <Text numberOfLines={1} style={[lineFieldLook.text, name === undefined && lineFieldLook.placeholder]}>
          {name ?? placeholder}
        </Text>
        {!isReadOnly && !hasValue && (
          <Icon path={mdiChevronRight} size={22} color={colors.slateGray} style={styles.arrow} />
        )}
      </Touchable>
      {!isReadOnly && hasValue && <ClearCross field={placeholder} onPress={onClear} />}
    </View>
  );
};

const styles = StyleSheet.create({
  field: { justifyContent: 'center' },
  arrow: { position: 'absolute', top: 9, right: -3 },
});
