import { mdiLock } from '@mdi/js';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { radius, space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

/** Below it the whole band would leave the invoices no room. */
const SHORT_WINDOW = 720;

/** A mark of the provider's, which reads the same in every language. */
export const ProviderBadge = () => {
  const isShort = useWindowDimensions().height < SHORT_WINDOW;
  return (
    <View style={[styles.band, isShort && styles.slimBand]}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel="Powered by Stripe"
        style={[styles.badge, !isShort && styles.frame]}
      >
        <Icon path={mdiLock} size={18} color={colors.deepGreen} />
        <Text style={styles.words}>
          Powered by <Text style={styles.name}>Stripe</Text>
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.silver,
    backgroundColor: colors.white,
  },
  slimBand: { height: 30 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  frame: {
    paddingHorizontal: space.large,
    paddingVertical: space.small,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderRadius: radius.small,
    backgroundColor: colors.mintGreen,
  },
  words: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.deepGreen },
  name: { fontFamily: font.BOLD, fontSize: font.semiXLarge },
});
