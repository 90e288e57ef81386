import { mdiClose } from '@mdi/js';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { clipLongFileNameButPreserveExtension, formatBytesSize } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const PREVIEW_HEIGHT = 64;

export type Material = { fileName: string; fileUrl: string; fileSize: number; contentType?: string | null };

export type PreviewProps = Material & { style?: StyleProp<ViewStyle>; isEditMode?: boolean; onRemove?(): void };

type Props = PreviewProps & {
  /** How much of the name stands before its extension. */
  nameLength: number;
  onOpen(): void;
  /** What stands for the file, at the left. */
  children: ReactNode;
};

export const PreviewRow = ({
  fileName,
  fileSize,
  style,
  isEditMode,
  onRemove,
  nameLength,
  onOpen,
  children,
}: Props) => {
  const size = formatBytesSize(fileSize);
  return (
    <View style={[styles.row, style]}>
      <Touchable activeOpacity={0.8} accessibilityLabel={`${fileName}, ${size}`} onPress={onOpen} style={styles.file}>
        {children}
        <View style={[styles.words, isEditMode && styles.wordsBeforeCross]}>
          <Text numberOfLines={2} style={styles.name}>
            {clipLongFileNameButPreserveExtension(fileName, nameLength)}
          </Text>
          <Text style={text.caption}>{size}</Text>
        </View>
      </Touchable>
      {isEditMode && (
        <IconButton
          path={mdiClose}
          size={20}
          color={colors.slateGray}
          accessibilityLabel={`${t('Calendar.DELETE')} ${fileName}`}
          onPress={onRemove}
          style={styles.cross}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { borderRadius: radius.small, backgroundColor: colors.mintGreen, overflow: 'hidden' },
  file: { minHeight: PREVIEW_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2, paddingHorizontal: space.medium },
  wordsBeforeCross: { paddingRight: 36 },
  name: { fontFamily: font.BOLD, fontSize: font.small, lineHeight: 18, color: colors.richBlack },
  cross: { position: 'absolute', top: 0, right: 0, height: '100%' },
});
