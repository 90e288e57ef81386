import { mdiFacebook, mdiImage, mdiInstagram, mdiLinkVariant, mdiPlay, mdiTrayArrowDown } from '@mdi/js';
import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SvgIconCheckBox, Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { ActionSheet } from '@/components/dialogs';
import { Icon } from '@/components/icons/Icon';
import { BlurhashFastImage } from '@/components/images';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { StoryApp } from '@/platform/social-share';
import { type ShareContentType, type SharedResults, useSharing } from './useSharing';
import { PleaseWaitPanel, VideoDowloadProgress } from './waitPanels';

type Props = SharedResults & {
  videoPosterUrl?: string | null;
  videoPosterBlurhash?: string | null;
  socials: Record<StoryApp, boolean>;
};

const options = [
  { medium: 'instagram', name: 'INSTAGRAM_STORIES', icon: mdiInstagram, color: '#D62976' },
  { medium: 'facebook', name: 'FACEBOOK_STORIES', icon: mdiFacebook, color: '#1877F2' },
  { medium: 'download', name: 'DOWNLOAD', icon: mdiTrayArrowDown, color: colors.richBlack },
  { medium: 'other', name: 'MORE', icon: mdiLinkVariant, color: colors.richBlack },
] as const;

export const ShareResultsItemsSheet = ({ videoPosterUrl, videoPosterBlurhash, socials, ...results }: Props) => {
  const picture = results.performanceImagePath;
  const [contentType, setContentType] = useState<ShareContentType>('video');
  const { download, isMakingLink, dismiss, shareTo } = useSharing(results);
  const isOffered = { ...socials, download: true, other: true };
  const isCovered = isMakingLink || download !== null;
  const choiceOf = (type: ShareContentType, name: string) => ({
    name,
    isSelected: contentType === type,
    onSelect: () => setContentType(type),
  });

  return (
    <ActionSheet title={t('Marnfeld.RESULT.SHARE.TITLE')} onCancel={dismiss} contentStyle={styles.sheet}>
      {picture && <Text style={styles.question}>{t('Marnfeld.RESULT.SHARE.SELECT_CONTENT')}</Text>}
      <View style={styles.cards}>
        <ContentCard badge={mdiPlay} choice={picture ? choiceOf('video', t('Marnfeld.RESULT.SHARE.VIDEO')) : undefined}>
          {videoPosterUrl ? (
            <BlurhashFastImage source={{ uri: videoPosterUrl }} blurhash={videoPosterBlurhash} style={styles.fill} />
          ) : null}
        </ContentCard>
        {picture && (
          <ContentCard badge={mdiImage} choice={choiceOf('image', t('Marnfeld.RESULT.SHARE.IMAGE'))}>
            <Image source={{ uri: picture }} resizeMode="contain" style={styles.fill} />
          </ContentCard>
        )}
      </View>
      <View style={styles.bottom}>
        <ScrollView horizontal aria-hidden={isCovered} contentContainerStyle={styles.options}>
          {options
            .filter(({ medium }) => isOffered[medium])
            .map(({ medium, name, icon, color }) => (
              <Touchable
                key={medium}
                disabled={isCovered}
                onPress={() => shareTo(medium, contentType)}
                style={styles.option}
              >
                <View style={styles.circle}>
                  <Icon path={icon} size={28} color={color} />
                </View>
                <Text style={styles.optionName}>{t(`Marnfeld.RESULT.SHARE.${name}`)}</Text>
              </Touchable>
            ))}
        </ScrollView>
        {download && <VideoDowloadProgress progress={download.progress} onCancel={download.cancel} />}
        {isMakingLink && <PleaseWaitPanel />}
      </View>
    </ActionSheet>
  );
};

type CardProps = {
  badge: string;
  /** None when there is nothing else to choose. */
  choice?: { name: string; isSelected: boolean; onSelect(): void };
  children: ReactNode;
};

const ContentCard = ({ badge, choice, children }: CardProps) => {
  const preview = (
    <View style={styles.preview}>
      {children}
      <View style={styles.badge}>
        <Icon path={badge} size={18} />
      </View>
    </View>
  );
  if (!choice) return preview;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={choice.name}
      aria-checked={choice.isSelected}
      onPress={choice.onSelect}
      style={styles.card}
    >
      {preview}
      <SvgIconCheckBox marked={choice.isSelected} containerStyle={styles.checkBox} iconStyle={styles.check} />
    </Touchable>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  question: { ...text.body, marginBottom: space.large, marginHorizontal: space.large, textAlign: 'center' },
  cards: { flexDirection: 'row', justifyContent: 'center', gap: space.xLarge, marginBottom: space.xLarge },
  card: { alignItems: 'center', gap: space.medium },
  preview: { width: 90, height: 160, overflow: 'hidden', borderRadius: 8, backgroundColor: '#F6F6F6' },
  fill: { flex: 1 },
  badge: {
    ...centred,
    position: 'absolute',
    right: space.xSmall,
    bottom: space.xSmall,
    width: 32,
    height: 32,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  checkBox: { width: 32, height: 32, borderRadius: radius.pill },
  check: { width: 16, height: 16 },
  bottom: { overflow: 'hidden', borderTopWidth: 1, borderTopColor: '#EEEEEE' },
  options: { flexGrow: 1, justifyContent: 'space-evenly', minHeight: 112, paddingTop: space.large },
  option: { width: 80, alignItems: 'center', gap: 6 },
  circle: { ...centred, width: 58, height: 58, borderRadius: radius.pill, backgroundColor: colors.velor.gray },
  optionName: { ...text.caption, color: colors.richBlack, textAlign: 'center' },
});
