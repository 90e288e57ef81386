import { BackCircleArrowButton } from '@/components/marnfeld';
import { type Pace, TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { getPaceName, horsePaces, riderPaces } from '../vocabulary';
import { AnswerButton, FreeSpace, LeaveForTips, Question, StartSheet } from './StartSheet';

const ResultType = { CANCEL: 'CANCEL', BACK: 'BACK', SELECTED: 'SELECTED' } as const;

/** Null when the person left for the filming tips. */
type Result = { type: 'CANCEL' | 'BACK' } | { type: 'SELECTED'; pace: Pace } | null;

type Props = { trackingMode: TrackingMode; onResolve(result: Result): void };

export const SelectPaceOverlay = ({ trackingMode, onResolve }: Props) => {
  const isRider = trackingMode === TrackingMode.RIDER;
  return (
    <StartSheet onCancel={() => onResolve({ type: ResultType.CANCEL })}>
      <FreeSpace />
      <Question
        title={t('Marnfeld.SELECT_PACE.TITLE')}
        message={t(isRider ? 'Marnfeld.SELECT_PACE.MESSAGE.RIDER' : 'Marnfeld.SELECT_PACE.MESSAGE.HORSE')}
      />
      <FreeSpace />
      {(isRider ? riderPaces : horsePaces).map((pace) => (
        <AnswerButton
          key={pace}
          text={getPaceName(pace)}
          onPress={() => onResolve({ type: ResultType.SELECTED, pace })}
        />
      ))}
      {isRider && <LeaveForTips onLeave={() => onResolve(null)} />}
      <FreeSpace />
      <BackCircleArrowButton onPress={() => onResolve({ type: ResultType.BACK })} />
    </StartSheet>
  );
};

SelectPaceOverlay.ResultType = ResultType;
