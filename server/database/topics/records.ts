import type { Text } from '../../reference/texts';

export interface Topic {
  id: string;
  /** The first video of its series; that one has none itself. */
  parentId?: string;
  isWebinar?: boolean;
  heading: Text;
  shortDesc: Text;
  longDesc?: Text;
  /** Both are files in `assets`. */
  picture: string;
  clip: string;
  interestIds: number[];
  trainerIds: string[];
  /** By people who have no account here. */
  otherLikes: number;
  otherViews: number;
}

/** The ids of topics by account, in the order in which they were marked. */
export type TopicMarks = Record<string, string[]>;

export interface TopicRecords {
  /** In the editors' order. */
  topics: Topic[];
  topicLikes: TopicMarks;
  savedTopics: TopicMarks;
  topicViews: TopicMarks;
}
