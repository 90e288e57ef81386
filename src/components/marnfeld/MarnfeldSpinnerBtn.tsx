import { Icon } from '@/components/icons/Icon';
import { AnalysisPill, type AnalysisPillProps } from './AnalysisPill';
import { AnimatedSpinnerIcon } from './AnimatedSpinnerIcon';

type Props = AnalysisPillProps & {
  showSpinner?: boolean;
  /** Path data of the icon that stands in the spinner's place. */
  icon?: string;
  iconSize?: number;
};

export const MarnfeldSpinnerBtn = ({ showSpinner = true, icon, iconSize = 14, ...pill }: Props) => {
  const resting = icon ? <Icon path={icon} size={iconSize} /> : null;
  return (
    <AnalysisPill
      {...pill}
      // A turning spinner already says that the button waits.
      isDimmed={pill.disabled && !showSpinner}
      leading={showSpinner ? <AnimatedSpinnerIcon size={iconSize} /> : resting}
    />
  );
};
