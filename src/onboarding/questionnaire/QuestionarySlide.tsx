import { useValue } from '@/components/inputs/form';
import type { Questionary } from './createQuestionary';
import { HorseBelonging } from './HorseBelonging';
import { QuestionarySlideName } from './questionarySlides';
import { CongratulationsSlide } from './slides/CongratulationsSlide';
import { DontRideHorsesSlide } from './slides/DontRideHorsesSlide';
import { HorseBelongingSlide } from './slides/HorseBelongingSlide';
import { HorseDisciplineSlide } from './slides/HorseDisciplineSlide';
import { HorseNameSlide } from './slides/HorseNameSlide';
import { LastActivityDateSlide } from './slides/LastActivityDateSlide';
import { LastActivityRatingSlide } from './slides/LastActivityRatingSlide';
import { WelcomeSlide } from './slides/WelcomeSlide';

type Props = { name?: QuestionarySlideName; questionary: Questionary };

/** The body of a slide. */
export const QuestionarySlide = ({ name, questionary: { form, onNext } }: Props) => {
  const horseBelonging = useValue(form, 'horseBelonging');
  switch (name) {
    case QuestionarySlideName.WELCOME:
      return <WelcomeSlide />;
    case QuestionarySlideName.HORSE_BELONGING:
      return <HorseBelongingSlide form={form} onNext={onNext} />;
    case QuestionarySlideName.HORSE_NAME:
      return horseBelonging === HorseBelonging.I_DO_NOT_RIDE_HORSES ? (
        <DontRideHorsesSlide />
      ) : (
        <HorseNameSlide form={form} horseBelonging={horseBelonging} onNext={onNext} />
      );
    case QuestionarySlideName.HORSE_DISCIPLINE:
      return <HorseDisciplineSlide form={form} />;
    case QuestionarySlideName.LAST_ACTIVITY_DATE:
      return <LastActivityDateSlide form={form} />;
    case QuestionarySlideName.LAST_ACTIVITY_RATING:
      return <LastActivityRatingSlide form={form} />;
    case QuestionarySlideName.CONGRATULATIONS:
      return <CongratulationsSlide />;
    default:
      return null;
  }
};
