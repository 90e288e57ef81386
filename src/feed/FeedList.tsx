import { type ReactElement, useState } from 'react';
import { logUnhandled } from '@/core/log';
import { haveRecentlySavedVideo } from '@/state/feed';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { closeTopicSaveNotification, isNotifiedAboutSavedTopic } from '@/state/profile';
import { TopicSavedPopup } from '@/topics/TopicSavedPopup';
import { Topics } from '@/topics/Topics';

/** Both must stay the same elements, or every change of the list draws them all again. */
export const FeedList = ({ banners, cards }: { banners: ReactElement; cards: ReactElement }) => (
  <>
    <Topics banners={banners}>{cards}</Topics>
    <FirstSaveHint />
  </>
);

const FirstSaveHint = () => {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector((state) => haveRecentlySavedVideo(state) && !isNotifiedAboutSavedTopic(state));
  // It covers the feed, so it doesn't wait for the server.
  const [isClosed, setClosed] = useState(false);
  const close = () => {
    setClosed(true);
    dispatch(closeTopicSaveNotification()).catch(logUnhandled('Feed'));
  };
  return isDue && !isClosed && <TopicSavedPopup onPress={close} />;
};
