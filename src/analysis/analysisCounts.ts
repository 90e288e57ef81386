import { getMarnfeldStatisticsCardInfo } from '@/core/api';
import { createEarlyAnswer } from '@/state/session';

export const analysisCounts = createEarlyAnswer('MarnfeldBanners', getMarnfeldStatisticsCardInfo);
