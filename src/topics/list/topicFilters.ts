import { t } from '@/core/i18n';

export type TopicFilter = { id: 'topContent' | 'mostViewed' | 'myLiked' | 'mySaved'; name: string };

/** A list begins with the first. */
export const topicFilters = (): [TopicFilter, ...TopicFilter[]] => [
  { id: 'topContent', name: t('Feed.TOP_CONTENT') },
  { id: 'mostViewed', name: t('Feed.MOST_VIEWED') },
  { id: 'myLiked', name: t('Feed.MY_LIKED') },
  { id: 'mySaved', name: t('Feed.MY_SAVED') },
];
