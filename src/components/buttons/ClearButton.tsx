import { mdiClose } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { colors } from '@/core/theme';
import { IconButton, type IconButtonProps } from './IconButton';

const ICON_SIZE = 22;

/** The cross at the end of a field or a row; its picture ends where the row ends. */
export const ClearButton = ({ style, ...rest }: Omit<IconButtonProps, 'path' | 'size' | 'color'>) => (
  <IconButton {...rest} path={mdiClose} size={ICON_SIZE} color={colors.slateGray} style={[styles.atTheEnd, style]} />
);

const styles = StyleSheet.create({ atTheEnd: { marginRight: (ICON_SIZE - TOUCH_SIZE) / 2 } });
