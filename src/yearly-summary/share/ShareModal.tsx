import { useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { ActionSheetItem } from '@/components/dialogs/ActionSheetItem';
import { Backdrop } from '@/components/dialogs/Backdrop';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { t } from '@/core/i18n';
import { isAndroid } from '@/core/settings';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { CachedImage } from '@/platform/cached-image';
import { Modal } from '@/platform/modal-host';
import { useSafeAreaInsets } from '@/platform/safe-area';
import type { StoryApp } from '@/platform/social-share';
import { animateTo } from '../kit/motion';

export type ShareTarget = StoryApp | 'snapchat' | 'OTHER';

type Props = {
  previewImageUrl: string;
  previewImageWidth: number;
  previewImageHeight: number;
  onResolve(target: ShareTarget | null): void;
};

const BELOW = 250;

export const ShareModal = ({ previewImageUrl, previewImageWidth, previewImageHeight, onResolve }: Props) => {
  const [motion] = useState(createMotion);
  const { bottom } = useSafeAreaInsets();
  const cancel = () => onResolve(null);
  const aspectRatio = previewImageWidth / previewImageHeight;
  return (
    <Modal onRequestClose={cancel} onWillOpen={motion.open} onWillClose={motion.close}>
      <Backdrop onPress={cancel} />
      <SyncSafeAreaView edges={['top', 'left', 'right']} style={styles.window}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('General.CLOSE')}
          onPress={cancel}
          style={styles.previewArea}
        >
          <Animated.View style={[styles.preview, { aspectRatio }, motion.previewStyle]}>
            <CachedImage
              source={{ uri: previewImageUrl, cache: 'web' }}
              resizeMode="contain"
              onLoad={motion.showPreview}
              style={styles.picture}
            />
          </Animated.View>
        </Pressable>
        <Animated.View style={[styles.sheet, { paddingBottom: Math.max(bottom, 12) }, motion.sheetStyle]}>
          <ActionSheetItem text={t('YearlySummary.SHARE.FACEBOOK_STORIES')} onPress={() => onResolve('facebook')} />
          <ActionSheetItem text={t('YearlySummary.SHARE.INSTAGRAM_STORIES')} onPress={() => onResolve('instagram')} />
          {isAndroid && (
            <ActionSheetItem text={t('YearlySummary.SHARE.SNAPCHAT')} onPress={() => onResolve('snapchat')} />
          )}
          <ActionSheetItem text={t('YearlySummary.SHARE.OTHER')} onPress={() => onResolve('OTHER')} />
        </Animated.View>
      </SyncSafeAreaView>
    </Modal>
  );
};

const createMotion = () => {
  const sheetOffset = new Animated.Value(BELOW);
  const previewOffset = new Animated.Value(BELOW);
  const previewOpacity = new Animated.Value(0);
  const spring = { stiffness: 90, damping: 15, useNativeDriver: hasNativeDriver, isInteraction: false };
  return {
    sheetStyle: { transform: [{ translateY: sheetOffset }] },
    previewStyle: { opacity: previewOpacity, transform: [{ translateY: previewOffset }] },
    open: () => animateTo(sheetOffset, 0).start(),
    showPreview: () => {
      Animated.spring(previewOffset, { ...spring, toValue: 0 }).start();
      animateTo(previewOpacity, 1, 600).start();
    },
    close: () => {
      animateTo(sheetOffset, BELOW).start();
      animateTo(previewOffset, 2 * BELOW).start();
    },
  };
};

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', pointerEvents: 'box-none' },
  previewArea: { flex: 1, alignItems: 'center', marginVertical: 16 },
  preview: { height: '100%', maxWidth: '100%' },
  picture: { flex: 1, borderRadius: 15 },
  sheet: {
    paddingHorizontal: 16,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.white,
    pointerEvents: 'box-none',
  },
});
