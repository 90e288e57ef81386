import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { text } from '@/components/design';
import { arrowIcon, type DrawingProps } from '@/components/icons';
import { Card } from '@/components/layout/Card';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import type { RouteName } from '@/navigator/routeParams';
import { CachedImage } from '@/platform/cached-image';
import type { PictureSource } from '@/platform/picture-file';

export const MenuSection = ({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <Card style={[styles.section, style]}>{children}</Card>
);

type RowProps = {
  title: string;
  iconSource?: PictureSource;
  IconSvgComponent?: ComponentType<DrawingProps>;
  iconStyle?: StyleProp<ImageStyle>;
};

type Props = RowProps & {
  onPress?: () => void;
  /** Stands at the right in place of the arrow. */
  arrowElement?: ReactNode;
};

export const MenuItem = ({ title, onPress, arrowElement, iconSource, IconSvgComponent, iconStyle }: Props) => {
  const content = (
    <>
      {iconSource && (
        <View style={styles.iconPlace}>
          <CachedImage
            source={iconSource}
            resizeMode="contain"
            tintColor={colors.steelGray}
            style={[styles.icon, iconStyle]}
          />
        </View>
      )}
      {IconSvgComponent && (
        <View style={styles.iconPlace}>
          <IconSvgComponent fill={colors.steelGray} style={[styles.icon, iconStyle]} />
        </View>
      )}
      <Text style={styles.title}>{title}</Text>
      {arrowElement ?? <CachedImage source={arrowIcon} tintColor={colors.lightgray} style={styles.arrow} />}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
};

export const ScreenLinkItem = ({ screen, ...row }: RowProps & { screen: RouteName }) => (
  <MenuItem {...row} onPress={() => NavigationService.open(screen)} />
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: 0, paddingLeft: '5%' },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingRight: '5%',
    borderBottomWidth: 1,
    borderBottomColor: colors.mintGreen,
  },
  iconPlace: { width: 24, marginRight: 10, alignItems: 'center' },
  icon: { width: 24, height: 24 },
  title: { ...text.label, flex: 1 },
  arrow: { width: 18, height: 18, transform: [{ scaleX: -1 }] },
});
