import { useIsFocused } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { IsAskingContext } from '@/components/dialogs/promiseDialog';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { attribution } from '@/platform/attribution';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getProfileLoaded, hasPassedOnboarding, markOnboardingCompleted } from '@/state/profile';
import { OnboardPopup } from './OnboardPopup';

type Props = {
  /** As the usage events call the step, such as "2 (Activity)". */
  name: string;
  highlightId: string;
  header: string;
  text: string;
  /** Going on from the last step ends the tour, as closing any step does. */
  isLast?: boolean;
  onNext(): void;
};

/** One step of the tour that a new person gets; the others see nothing. */
export const TourStep = ({ name, highlightId, header, text, isLast = false, onNext }: Props) => {
  const dispatch = useAppDispatch();
  const isNew = useAppSelector((state) => getProfileLoaded(state) && !hasPassedOnboarding(state));
  const [isVisible, setIsVisible] = useState(true);
  // The first step comes together with the question about notifications, and would cover it.
  const isAsking = useContext(IsAskingContext);
  // A push or a link may open another screen, which the step would cover.
  const isInFront = useIsFocused();
  if (!isNew || !isVisible || isAsking || !isInFront) return null;

  const leave = (how: 'next' | 'cancel') => {
    attribution.logEvent(`Onboarding step ${name} ${how}`);
    setIsVisible(false);
    if (how === 'cancel' || isLast) dispatch(markOnboardingCompleted()).catch(logUnhandled('TourStep'));
    if (how === 'next') onNext();
  };

  return (
    <OnboardPopup
      highlightId={highlightId}
      headerLabel={header}
      mainTextLabel={text}
      nextLabel={t('General.NEXT')}
      onPressNext={() => leave('next')}
      onPressCancel={() => leave('cancel')}
    />
  );
};
