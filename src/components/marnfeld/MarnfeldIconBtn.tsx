import { Icon } from '@/components/icons/Icon';
import { AnalysisPill, type AnalysisPillProps } from './AnalysisPill';

export type MarnfeldIconBtnProps = AnalysisPillProps & {
  /** The icon's path data. */
  faIcon?: string;
};

export const MarnfeldIconBtn = ({ faIcon, ...pill }: MarnfeldIconBtnProps) => (
  <AnalysisPill {...pill} leading={faIcon ? <Icon path={faIcon} size={18} /> : null} />
);
