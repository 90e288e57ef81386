import { mdiClose } from '@mdi/js';
import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { OkDialog } from '@/components/dialogs/OkDialog';
import { Icon } from '@/components/icons/Icon';
import { spokenField } from '@/components/spokenField';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { Choice } from './choice';
import { PickerList } from './PickerList';

export const PICKER_HEIGHT = 36;

type Props<Item extends Choice> = {
  value?: Item | null;
  /** Not empty: opening a field without a value chooses the first one. */
  items: readonly Item[];
  onValueChange: (item: Item | null) => void;
  /** Just before the list opens. */
  onShow?: () => void;
  placeholder?: string;
  /** What the field asks for, where no placeholder says it. */
  accessibilityLabel?: string;
  disabled?: boolean;
  canDelete?: boolean;
  /** The picture of the delete control. */
  icon?: ImageSourcePropType;
  valueFormatter?: (item: Item) => string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const Picker = <Item extends Choice>({
  value,
  items,
  onValueChange,
  onShow,
  placeholder,
  accessibilityLabel,
  disabled = false,
  canDelete = false,
  icon,
  valueFormatter = ({ name }) => name,
  style,
  textStyle,
}: Props<Item>) => {
  const [isOpen, setOpen] = useState(false);
  const shown = value ? valueFormatter(value) : undefined;
  return (
    <View style={[styles.row, disabled && styles.disabled, style]}>
      <Touchable
        disabled={disabled}
        hitSlop={{ top: 4, bottom: 4 }}
        accessibilityLabel={spokenField(accessibilityLabel ?? placeholder, shown)}
        onPress={() => {
          onShow?.();
          setOpen(true);
        }}
        style={styles.field}
      >
        <Text numberOfLines={1} style={[styles.text, !value && styles.placeholder, textStyle]}>
          {shown ?? placeholder}
        </Text>
      </Touchable>
      {canDelete && (
        <Touchable
          disabled={disabled}
          hitSlop={10}
          accessibilityLabel={spokenField(t('Calendar.DELETE'), accessibilityLabel)}
          onPress={() => onValueChange(null)}
        >
          {icon ? (
            <Image source={icon} style={styles.icon} />
          ) : (
            <Icon path={mdiClose} size={22} color={colors.slateGray} />
          )}
        </Touchable>
      )}
      {isOpen && (
        <OkDialog onOk={() => setOpen(false)} style={styles.dialog}>
          <PickerList
            value={value}
            items={items}
            onChoose={(id) => onValueChange(id ? (items.find((item) => item.id === id) ?? null) : null)}
          />
        </OkDialog>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    height: PICKER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.lightBlueGray,
  },
  disabled: { opacity: 0.5 },
  field: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  text: { fontFamily: font.REGULAR, fontSize: font.normal, color: colors.richBlack },
  placeholder: { color: colors.placeholder },
  icon: { width: 22, height: 22 },
  dialog: { width: 260, minWidth: 260, height: 280, paddingVertical: 10 },
});
