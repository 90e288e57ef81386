import { StyleSheet, Text } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text as texts } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { colors, size } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { analytics } from '@/platform/analytics';

export const ClubName = () => (
  <>
    <ColorfulSvg.Discount width={30} height={30} fill={colors.warmYellow} />
    <Text accessibilityRole="header" style={texts.subtitle}>
      Tovanik Club
    </Text>
  </>
);

export const ClubButton = ({ text, usageEvent }: { text: string; usageEvent: string }) => {
  const open = () => {
    NavigationShortcuts.feed.tovanikClubPartners();
    analytics.logEvent(usageEvent);
  };
  return <Btn text={text} onPress={open} style={styles.button} />;
};

const styles = StyleSheet.create({
  button: {
    width: 'auto',
    paddingHorizontal: size.isSmall ? space.small : space.large,
    backgroundColor: colors.warmYellow,
  },
});
