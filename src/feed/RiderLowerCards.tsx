import { View } from 'react-native';
import { TrainingsRecordingsCarousel } from '@/live-lesson/TrainingsRecordingsCarousel';
import { TopicsForPremiumCarousel } from '@/topics/TopicsForPremiumCarousel';
import { TrainingDiaryWeekView } from '@/training-diary/TrainingDiaryWeekView';
import { InviteTrainers } from './banners/InviteTrainers';
import { StartGpsBanner } from './banners/StartGpsBanner';
import { cardLook } from './cardLook';
import { HorsesCardsCarousel } from './horses/HorsesCardsCarousel';
import { RiderNewsCarousel } from './news/RiderNewsCarousel';
import { RiderStatistics } from './statistics/statisticsCards';
import { TrainerListLinks } from './TrainerListLinks';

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

      {/* favourite trainers */}
      <TrainerListLinks />

      <InviteTrainers />

      {/* suggested trainers, suggested disciplines */}

      <TrainingsRecordingsCarousel />

      <TopicsForPremiumCarousel />
    </>
  );
}
