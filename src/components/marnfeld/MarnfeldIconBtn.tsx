/*
 * Gives `AnalysisPill` an icon as its leading element, or nothing if there is no path data.
 */
import { Icon } from '@/components/icons/Icon';
import { AnalysisPill, type AnalysisPillProps } from './AnalysisPill';

type Props = AnalysisPillProps & {
  /** The icon's path data. */
  faIcon?: string;
};

export const MarnfeldIconBtn = ({ faIcon, ...pill }: Props) => (
  <AnalysisPill {...pill} leading={faIcon ? <Icon path={faIcon} size={18} /> : null} />
);
