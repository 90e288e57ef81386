import { type AnalysisCounts, getMarnfeldStatisticsCardInfo } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { AuthEvents } from '@/state/session';

const NEWS_FOR_MILLIS = 10_000;

type Asked = { at: number; answer: Promise<AnalysisCounts> };

/** One for each sign-in, so that a late answer ends in the cache of the person who asked. */
let cache: { counts?: AnalysisCounts; asked?: Asked } = {};
AuthEvents.signedOut.addListener(() => {
  cache = {};
});

const fetchCounts = async () => {
  const ownCache = cache;
  const counts = await getMarnfeldStatisticsCardInfo();
  ownCache.counts = counts;
  return counts;
};

/** Before the feed opens, so that its first card needn't wait for the server. */
export const askForAnalysisCounts = () => {
  const answer = fetchCounts();
  answer.catch(logUnhandled('MarnfeldBanners'));
  cache.asked = { at: Date.now(), answer };
};

export const loadAnalysisCounts = () => {
  const { asked } = cache;
  cache.asked = undefined;
  return asked && Date.now() - asked.at < NEWS_FOR_MILLIS ? asked.answer : fetchCounts();
};

export const lastAnalysisCounts = () => cache.counts;
