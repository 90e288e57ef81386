import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Reads out what comes into sight by itself: TalkBack and VoiceOver pass over a mere alert. */
export const useAnnouncement = (text: string | null | undefined) => {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
};
