import { mdiTrashCan } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { HeaderTextButton } from '@/components/header/HeaderTextButton';
import { horseBackgroundImage } from '@/components/icons';
import { WebImage } from '@/components/images';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';

type Props = {
  title: string;
  subtitle?: string;
  horsePhoto?: string | null;
  onBackPress(): void;
  onDeletePress?(): void;
};

/** Its picture reaches below it, behind the beginning of the form. */
export const HorseHeader = ({ title, subtitle, horsePhoto, onBackPress, onDeletePress }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + space.medium }]}>
      <View style={styles.frame}>
        <View style={styles.picture}>
          <WebImage imageUrl={horsePhoto ?? ''} fallbackImage={horseBackgroundImage} style={StyleSheet.absoluteFill} />
          <View style={styles.shade} />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.side}>
          <HeaderTextButton text={t('General.END')} onPress={onBackPress} textStyle={styles.onPicture} />
        </View>
        <View style={styles.titles}>
          <Text accessibilityRole="header" numberOfLines={1} style={[text.subtitle, styles.onPicture]}>
            {title}
          </Text>
          {subtitle ? (
            <Text numberOfLines={1} style={[text.label, styles.onPicture]}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        <View style={onDeletePress ? [styles.side, styles.end] : styles.counterweight}>
          {onDeletePress && (
            <IconButton
              path={mdiTrashCan}
              color={colors.white}
              accessibilityLabel={t('Calendar.DELETE')}
              onPress={onDeletePress}
            />
          )}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { minHeight: 160, paddingBottom: space.large, paddingHorizontal: space.large },
  // What reached beyond the screen would let a browser scroll the form sideways.
  frame: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', overflow: 'hidden' },
  picture: {
    width: '140%',
    height: 200,
    borderBottomLeftRadius: 150,
    borderBottomRightRadius: 150,
    backgroundColor: colors.deepGreen,
    overflow: 'hidden',
  },
  // White texts stay readable on a photo of the sky.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(13, 46, 43, 0.35)' },
  row: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: space.small },
  side: { minWidth: 56, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  // Keeps the title in the middle, and gives way to it on a narrow phone.
  counterweight: { width: 56, flexShrink: 1000 },
  titles: { flexGrow: 1, flexShrink: 1, alignItems: 'center' },
  onPicture: {
    color: colors.white,
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
});
