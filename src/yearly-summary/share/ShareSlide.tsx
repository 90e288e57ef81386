import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SlideFrame } from '../kit/SlideFrame';
import { ShareLayout } from './ShareLayout';
import type { SharedSummary } from './shareItems';
import { useShareYear } from './useShareYear';

export const ShareSlide = (picture: { year: number; summary: SharedSummary }) => {
  const shareCopy = useRef<View>(null);
  const handleShare = useShareYear(picture.year, shareCopy);
  return (
    <>
      <SlideFrame>
        <ShareLayout {...picture} onShare={handleShare} />
      </SlideFrame>
      <View aria-hidden style={styles.unseen}>
        <View ref={shareCopy} collapsable={false} style={styles.shareCopy}>
          <ShareLayout {...picture} forSharing />
        </View>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  // Only what is laid out can be captured.
  unseen: { ...StyleSheet.absoluteFill, opacity: 0, overflow: 'hidden', pointerEvents: 'none' },
  shareCopy: { width: 378, height: 672 },
});
