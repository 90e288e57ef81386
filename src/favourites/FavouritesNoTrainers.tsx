import type { Ref } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space, text } from '@/components/design';
import { Avatar } from '@/components/images/Avatar';
import { t } from '@/core/i18n';
import { avatarPhotos } from '@/core/settings/avatarPhotos';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { LinearGradient } from '@/platform/linear-gradient';

const fadeBeginColor = colors.white;
const fadeEndColor = 'rgba(255, 255, 255, 0.0)';
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const portraits = avatarPhotos.map((photo, index) => ({ photo, index }));

type Props = { style?: StyleProp<ViewStyle>; highlightRef?: Ref<View> };

export const FavouritesNoTrainers = ({ style, highlightRef }: Props) => (
  <View ref={highlightRef} collapsable={false} style={[style, styles.block]}>
    <Text accessibilityRole="header" style={styles.title}>
      {t('Feed.FIND_TRAINERS_THAT_FIT_YOUR_NEEDS')}
    </Text>
    <View aria-hidden style={styles.portraits}>
      {portraits.map(({ photo, index }) => (
        <AvatarCircle key={index} photo={photo} index={index} totalImages={portraits.length} />
      ))}
      <LinearGradient
        colors={[fadeBeginColor, fadeEndColor]}
        start={LEFT}
        end={RIGHT}
        style={[styles.fade, styles.left]}
      />
      <LinearGradient
        colors={[fadeBeginColor, fadeEndColor]}
        start={RIGHT}
        end={LEFT}
        style={[styles.fade, styles.right]}
      />
    </View>
    <Btn
      text={t('Feed.FIND_YOUR_TRAINER')}
      onPress={NavigationShortcuts.trainers.home}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  </View>
);

const SMALLEST = 60;
const LARGEST = 90;
const BORDER = 2;

type CircleProps = { photo: string; index: number; totalImages: number };

/** Grows towards the middle of its row. It takes no width there, so it lies over its smaller neighbours. */
const AvatarCircle = ({ photo, index, totalImages }: CircleProps) => {
  const middle = Math.floor(totalImages / 2);
  const nearness = 1 - Math.abs(middle - index) / middle;
  const diameter = SMALLEST + (LARGEST - SMALLEST) * nearness ** 2;
  return (
    <View style={[styles.circle, { marginHorizontal: -diameter / 2, zIndex: Math.round(diameter) }]}>
      <AvatarImage photoUrl={photo} size={diameter - 2 * BORDER} />
    </View>
  );
};

const AvatarImage = ({ photoUrl, size }: { photoUrl: string; size: number }) => (
  <Avatar
    avatar={photoUrl}
    style={{ width: size }}
    avatarImageStyle={{ width: size, height: size, borderRadius: size / 2 }}
  />
);

const styles = StyleSheet.create({
  block: { alignSelf: 'center', alignItems: 'center', gap: space.xLarge, width: '100%', maxWidth: 600 },
  title: { ...text.subtitle, paddingHorizontal: space.large, textAlign: 'center' },
  portraits: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    width: '100%',
    height: LARGEST,
    overflow: 'hidden',
  },
  circle: { padding: BORDER, borderRadius: LARGEST / 2, backgroundColor: colors.white },
  fade: { position: 'absolute', top: 0, bottom: 0, width: 100, zIndex: LARGEST + 1 },
  left: { left: 0 },
  right: { right: 0 },
  button: { width: 'auto', minWidth: 200 },
  buttonText: { textTransform: 'none' },
});
