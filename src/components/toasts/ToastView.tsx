import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = {
  /** Whether the trainer was a favourite before the change. */
  isFavourite: boolean;
  onDetailsPress?: () => void;
  onCancelPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const ToastView = ({ isFavourite, onDetailsPress, onCancelPress, style }: Props) => (
  <View style={[styles.toast, style]} accessibilityLiveRegion="polite">
    <Text style={styles.message}>{t(isFavourite ? 'Favourites.TRAINER_REMOVED' : 'Favourites.TRAINER_ADDED')}</Text>
    <Touchable onPress={isFavourite ? onCancelPress : onDetailsPress} style={styles.button}>
      <View style={styles.pill}>
        <Text style={styles.buttonText}>{t(isFavourite ? 'Favourites.CANCEL' : 'Favourites.DETAILS')}</Text>
      </View>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    right: 8,
    bottom: 24,
    left: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingVertical: space.xSmall,
    paddingLeft: space.large,
    paddingRight: space.small,
    borderRadius: 6,
    backgroundColor: colors.slateGray,
  },
  message: {
    flex: 1,
    paddingVertical: space.small,
    fontFamily: font.REGULAR,
    fontSize: 14,
    lineHeight: 19,
    color: colors.white,
  },
  button: { minHeight: TOUCH_SIZE, justifyContent: 'center' },
  // The dark text needs a light ground.
  pill: { paddingHorizontal: space.medium, paddingVertical: 6, borderRadius: 14, backgroundColor: colors.softGreen },
  buttonText: { fontFamily: font.BOLD, fontSize: 12, lineHeight: 16, color: colors.richBlack },
});
