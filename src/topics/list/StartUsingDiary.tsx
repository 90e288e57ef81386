import { mdiChevronRight } from '@mdi/js';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { TovanikAppRoundedSquareIcon } from '@/components/icons/AppMark';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';

export const StartUsingDiary = () => (
  <TopicBanner
    titleText={t('Feed.DIARY_TITLE')}
    bodyText={t('Feed.DIARY_DESCRIPTION')}
    onPress={() => NavigationShortcuts.diary.home()}
  />
);

type Props = { titleText: string; bodyText: string; onPress: () => void; icon?: ReactNode };

const TopicBanner = ({ titleText, bodyText, onPress, icon = <TovanikAppRoundedSquareIcon /> }: Props) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={styles.banner}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>
      <Text style={text.subtitle}>{titleText}</Text>
      <Text style={styles.body}>{bodyText}</Text>
    </View>
    <Icon path={mdiChevronRight} color={colors.deepGreen} />
  </Touchable>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    marginHorizontal: space.large,
    marginTop: space.large,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.bgGreen,
  },
  icon: { width: 48, height: 48, borderRadius: space.medium, backgroundColor: colors.tovanikGreen, overflow: 'hidden' },
  texts: { flex: 1, gap: 2 },
  body: { ...text.body, opacity: 0.6 },
});
