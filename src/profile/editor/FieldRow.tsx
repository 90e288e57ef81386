import type { PropsWithChildren, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { FieldError } from '@/components/inputs/FieldError';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import type { PictureSource } from '@/platform/picture-file';
import { trainerProfileStyles } from '../trainerProfileStyles';

type Props = PropsWithChildren<{
  ref?: Ref<View>;
  fault?: string;
  icon?: PictureSource;
  /** Takes the left part of the row. */
  caption?: string;
  /** A red line without a message. */
  isRefused?: boolean;
}>;

/** One line of the form, with its message under it. */
export const FieldRow = ({ ref, fault, icon, caption, isRefused = false, children }: Props) => (
  <View ref={ref}>
    <View style={[fieldLook.row, (isRefused || !!fault) && fieldLook.invalid]}>
      <View style={[styles.start, caption !== undefined && styles.captioned]}>
        {icon && <CachedImage source={icon} />}
        {caption !== undefined && <Text style={trainerProfileStyles.itemCaptionText}>{caption}</Text>}
      </View>
      {children}
    </View>
    <FieldError error={fault} style={fieldLook.message} />
  </View>
);

const ROW_HEIGHT = 52;

export const fieldLook = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  invalid: { borderBottomColor: colors.red },
  rest: { flex: 1, width: 'auto' },
  input: { height: ROW_HEIGHT - 1, borderBottomWidth: 0 },
  message: { marginBottom: space.small },
});

const styles = StyleSheet.create({
  start: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 10 },
  captioned: { minWidth: '40%', maxWidth: '50%' },
});
