import { useEffect } from 'react';
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Btn, Touchable } from '@/components/buttons';
import { space, TOUCH_SIZE } from '@/components/design';
import { deleteIcon } from '@/components/icons';
import { SyncSafeAreaView } from '@/components/layout';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { Modal } from '@/platform/modal-host';
import {
  getHighlightedElementBounds,
  getHighlightedElementOptions,
  highlightOnboardingView,
} from '@/state/app-messages';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DimmedWindow } from './DimmedWindow';
import { placePanel } from './placePanel';

type OnboardPopupProps = {
  highlightId: string;
  onPressNext(): void;
  /** Also the phone's back button. */
  onPressCancel(): void;
  nextLabel: string;
  headerLabel: string;
  mainTextLabel: string;
  hintAreaHeight?: number;
};

/** Points at one view of the screen and explains it; shows once that view has told where it stands. */
export const OnboardPopup = ({ highlightId, hintAreaHeight = 275, ...hint }: OnboardPopupProps) => {
  const dispatch = useAppDispatch();
  const bounds = useAppSelector(getHighlightedElementBounds);
  const options = useAppSelector(getHighlightedElementOptions);
  const { width, height } = useWindowDimensions();

  useEffect(() => {
    if (highlightId) dispatch(highlightOnboardingView(highlightId));
  }, [highlightId, dispatch]);

  if (!bounds) return null;
  const highlight = { bounds, options };
  const panel = placePanel(highlight, { width, height }, hintAreaHeight);
  return (
    <Modal onRequestClose={hint.onPressCancel}>
      <DimmedWindow highlight={highlight} size={{ width, height }} panel={panel} />
      <Hint {...hint} panel={panel} />
    </Modal>
  );
};

type HintProps = Omit<OnboardPopupProps, 'highlightId' | 'hintAreaHeight'> & { panel: ReturnType<typeof placePanel> };

const Hint = ({ panel, onPressNext, onPressCancel, nextLabel, headerLabel, mainTextLabel }: HintProps) => (
  <SyncSafeAreaView
    edges={['bottom', 'left', 'right']}
    style={[styles.panel, { top: panel.top, height: panel.height }]}
  >
    <View style={styles.controls}>
      <Touchable onPress={onPressCancel} accessibilityLabel={t('General.CLOSE')} style={styles.close}>
        <Image source={deleteIcon} style={styles.closeIcon} />
      </Touchable>
      <Btn text={nextLabel} onPress={onPressNext} style={styles.next} />
    </View>
    <View style={[styles.texts, !panel.isCompact && styles.roomyTexts]}>
      <Text accessibilityRole="header" style={styles.header}>
        {headerLabel}
      </Text>
      <Text style={styles.text}>{mainTextLabel}</Text>
    </View>
  </SyncSafeAreaView>
);

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, paddingTop: space.small },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
  },
  close: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  closeIcon: { width: 22, height: 22, tintColor: colors.white },
  next: { width: 'auto', minWidth: 96 },
  texts: { gap: space.xSmall, paddingHorizontal: space.large },
  roomyTexts: { paddingTop: 30 },
  header: {
    fontFamily: font.BOLD,
    fontSize: font.semiXLarge,
    lineHeight: 24,
    color: colors.white,
    textAlign: 'center',
  },
  text: { fontFamily: font.BOLD, fontSize: font.small, lineHeight: 19, color: colors.white, textAlign: 'center' },
});
