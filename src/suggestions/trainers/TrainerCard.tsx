import { memo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { UserAvatarImage } from '@/components/images/UserAvatarImage';
import { LikeCounter } from '@/components/trainer-card/LikeCounter';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { CachedImage } from '@/platform/cached-image';
import { trainerHeader } from '@/profile/profileImages';
import { SuggestionCard } from '../SuggestionCard';

export const TRAINER_CARD_HEIGHT = 270;

export const TrainerCard = memo(function TrainerCard({ item: trainer }: { item: TrainerRecord }) {
  return (
    <SuggestionCard
      height={TRAINER_CARD_HEIGHT}
      name={trainer.name}
      onPress={() => NavigationShortcuts.common.viewTrainer(trainer, TrainerViewContext.SUGGESTED_TRAINER_CAROUSEL)}
      buttonText={t('Feed.BOOK_TRAINER')}
      onButtonPress={() => NavigationService.navigate('Book', { trainer })}
      controls={
        <>
          <LikeCounter key={trainer.id} userId={trainer.id} style={styles.likes} />
          <CompetenceChips competences={trainer.competences} />
        </>
      }
    >
      <CachedImage source={trainerHeader} resizeMode="cover" style={styles.banner} />
      <View style={styles.portrait}>
        <UserAvatarImage photo={trainer.photoAltSizes} size={PORTRAIT} />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {trainer.name}
      </Text>
      <Text numberOfLines={2} style={styles.summary}>
        {trainer.summary}
      </Text>
    </SuggestionCard>
  );
});

const getCompetenceColor = (entry: number) => colors.complementary[entry % colors.complementary.length];
const getCompetenceTextColor = (entry: number) => colors.complementaryText[entry % colors.complementaryText.length];

/** Steps of four through the palette keep neighbours apart. */
const CompetenceChips = ({ competences }: Pick<TrainerRecord, 'competences'>) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {competences?.map(({ name }, position) => (
      <View key={name} style={[styles.chip, { backgroundColor: getCompetenceColor(4 * position) }]}>
        <Text style={[text.caption, { color: getCompetenceTextColor(4 * position) }]}>{name}</Text>
      </View>
    ))}
  </ScrollView>
);

const PORTRAIT = 72;
const RIM = 3;
const centred = { marginHorizontal: space.medium, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  banner: { width: '100%', height: 64 },
  likes: { position: 'absolute', top: space.small, right: space.small },
  portrait: {
    alignSelf: 'center',
    marginTop: -PORTRAIT / 2 - RIM,
    padding: RIM,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  name: { ...text.subtitle, ...centred, marginTop: space.xSmall },
  summary: { ...text.label, ...centred, marginTop: space.xSmall },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 64 },
  chips: { flexGrow: 1, justifyContent: 'center', gap: space.xSmall, paddingHorizontal: space.medium },
  chip: { paddingHorizontal: 10, paddingVertical: space.xSmall, borderRadius: radius.pill },
});
