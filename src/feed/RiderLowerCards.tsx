import { View } from 'react-native';
import { FavouritesCarousel } from '@/favourites/FavouritesCarousel';
import { TrainingsRecordingsCarousel } from '@/live-lesson/TrainingsRecordingsCarousel';
import { SuggestedDisciplines } from '@/suggestions/SuggestedDisciplines';
import { SuggestedTrainers } from '@/suggestions/SuggestedTrainers';
import { TopicsForPremiumCarousel } from '@/topics/TopicsForPremiumCarousel';
import { TrainingDiaryWeekView } from '@/training-diary/TrainingDiaryWeekView';
import { InviteTrainers } from './banners/InviteTrainers';
import { StartGpsBanner } from './banners/StartGpsBanner';
import { cardLook } from './cardLook';
import { HorsesCardsCarousel } from './horses/HorsesCardsCarousel';
import { RiderNewsCarousel } from './news/RiderNewsCarousel';
import { RiderStatistics } from './statistics/statisticsCards';

/** Their code comes after the greeting is shown. */
export default function RiderLowerCards() {
  return (
    <>
      <RiderNewsCarousel />
      <HorsesCardsCarousel />
      <View style={cardLook.place}>
        <TrainingDiaryWeekView />
      </View>
      <StartGpsBanner />
      <RiderStatistics />
      <FavouritesCarousel />
      <InviteTrainers />
      <SuggestedTrainers />
      <SuggestedDisciplines />
      <TrainingsRecordingsCarousel />
      <TopicsForPremiumCarousel />
    </>
  );
}
