import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';

/** `cards` must stay the same element, or every change of the list draws them all again. */
export const FeedList = ({ cards }: { cards: ReactElement }) => <ScrollView>{cards}</ScrollView>;
