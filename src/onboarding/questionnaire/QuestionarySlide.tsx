import type { Questionary, QuestionaryState } from './createQuestionary';
import { HorseBelonging } from './HorseBelonging';
import { QuestionarySlideName } from './questionarySlides';
import { findShownError, type QuestionaryField } from './questionaryValues';
import { CongratulationsSlide } from './slides/CongratulationsSlide';
import { DontRideHorsesSlide } from './slides/DontRideHorsesSlide';
import { HorseBelongingSlide } from './slides/HorseBelongingSlide';
import { HorseDisciplineSlide } from './slides/HorseDisciplineSlide';
import { HorseNameSlide } from './slides/HorseNameSlide';
import { LastActivityDateSlide } from './slides/LastActivityDateSlide';
import { LastActivityRatingSlide } from './slides/LastActivityRatingSlide';
import { WelcomeSlide } from './slides/WelcomeSlide';

type Props = { name?: QuestionarySlideName; questionary: Questionary; state: QuestionaryState };

/** The body of a slide with the answers given so far. */
export const QuestionarySlide = ({ name, questionary, state: { values, touched } }: Props) => {
  const errorOf = (field: QuestionaryField) => findShownError(values, touched, field);
  switch (name) {
    case QuestionarySlideName.WELCOME:
      return <WelcomeSlide />;
    case QuestionarySlideName.HORSE_BELONGING:
      return (
        <HorseBelongingSlide
          horseBelonging={values.horseBelonging}
          otherTypeComment={values.horseBelongingOtherTypeComment}
          dontRideHorsesTypeComment={values.horseBelongingDontRideHorsesTypeComment}
          belongingOptionError={errorOf('horseBelonging')}
          otherTypeCommentError={errorOf('horseBelongingOtherTypeComment')}
          dontRideHorsesTypeCommentError={errorOf('horseBelongingDontRideHorsesTypeComment')}
          onChangeHorseBelonging={questionary.onChangeHorseBelonging}
          onChangeHorseBelongingComment={questionary.onChangeHorseBelongingComment}
          onNext={questionary.onNext}
        />
      );
    case QuestionarySlideName.HORSE_NAME:
      return values.horseBelonging === HorseBelonging.I_DO_NOT_RIDE_HORSES ? (
        <DontRideHorsesSlide />
      ) : (
        <HorseNameSlide
          name={values.name}
          horseBelonging={values.horseBelonging}
          error={errorOf('name')}
          onChangeHorseName={questionary.onChangeHorseName}
          onNext={questionary.onNext}
        />
      );
    case QuestionarySlideName.HORSE_DISCIPLINE:
      return (
        <HorseDisciplineSlide
          disciplineId={values.disciplineId}
          horseName={values.name}
          error={errorOf('disciplineId')}
          onDisciplineIdChange={questionary.onDisciplineIdChange}
        />
      );
    case QuestionarySlideName.LAST_ACTIVITY_DATE:
      return (
        <LastActivityDateSlide
          disciplineId={values.disciplineId}
          lastActivityDate={values.lastActivityDate}
          error={errorOf('lastActivityDate')}
          onLastActivityDateChange={questionary.onLastActivityDateChange}
        />
      );
    case QuestionarySlideName.LAST_ACTIVITY_RATING:
      return (
        <LastActivityRatingSlide
          ratingValue={values.lastActivityRating}
          onSelectRatingValue={questionary.onSelectRatingValue}
        />
      );
    case QuestionarySlideName.CONGRATULATIONS:
      return <CongratulationsSlide />;
    default:
      return null;
  }
};
