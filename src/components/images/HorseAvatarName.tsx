import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import type { PhotoAltSizes } from '@/core/api';
import { HorseAvatarImage } from './HorseAvatarImage';

type Props = {
  photo?: PhotoAltSizes | null;
  name?: string;
  size?: number;
  imageStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export const HorseAvatarName = memo(function HorseAvatarName({
  photo,
  name,
  size = 70,
  imageStyle,
  nameStyle,
  style,
}: Props) {
  return (
    <View style={[styles.column, style]}>
      <HorseAvatarImage photo={photo} size={size} style={imageStyle} />
      {!!name && (
        <Text numberOfLines={1} style={[styles.name, nameStyle]}>
          {name}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: space.xSmall },
  name: { ...text.label, maxWidth: '100%', textAlign: 'center' },
});
