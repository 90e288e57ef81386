import { mdiPlayCircle } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

/** Covers the whole view that holds it. */
export const TopicSavedPopup = ({ onPress }: { onPress: () => void }) => (
  <Touchable activeOpacity={1} onPress={onPress} style={[StyleSheet.absoluteFill, styles.dimmed]}>
    <View style={styles.bubble}>
      <View style={styles.heading}>
        <Icon path={mdiPlayCircle} color={colors.deepGreen} />
        <Text style={text.subtitle}>{t('Feed.TUTORIALS')}</Text>
      </View>
      <Text style={text.body}>{t('Feed.TUTORIAL_SAVED_VIDEO')}</Text>
    </View>
    <View style={styles.arrow} />
  </Touchable>
);

const ARROW = 10;

const styles = StyleSheet.create({
  dimmed: {
    zIndex: 2,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: space.large,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  bubble: {
    maxWidth: 260,
    gap: space.small,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  arrow: {
    marginRight: space.xLarge,
    borderTopWidth: ARROW,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderTopColor: colors.white,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
