import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { useAppDispatch } from '@/state/hooks';
import { createVideoDownloads } from './videoDownloads';

const VideoDownloadsContext = createContext<ReturnType<typeof createVideoDownloads> | null>(null);

const useOwnDownloads = () => {
  const dispatch = useAppDispatch();
  const [downloads] = useState(() => createVideoDownloads(dispatch));
  useEffect(() => downloads.cancelAll, [downloads]);
  return downloads;
};

/** A list keeps its rows' downloads: a row that is scrolled out of sight is soon another activity's. */
export const VideoDownloadsProvider = ({ children }: PropsWithChildren) => (
  <VideoDownloadsContext value={useOwnDownloads()}>{children}</VideoDownloadsContext>
);

/** Ends with the list around the caller, or with the caller where there is none. */
export const useVideoDownload = (activityId: string, videoUrl: string) => {
  const own = useOwnDownloads();
  return (useContext(VideoDownloadsContext) ?? own).of(activityId, videoUrl);
};
