import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import {
  AnalyticsOverlayHeader,
  DraggableHeader,
  DragHandle,
  FullScreenOverlay,
  MarnfeldIconBtn,
} from '@/components/marnfeld';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { TrackingTipsLink } from '../tips/TrackingTipsLink';
import { TrackingTipsOverlay } from '../tips/TrackingTipsOverlay';

export const StartSheet = ({ onCancel, children }: { onCancel: () => void; children: ReactNode }) => {
  const { left, right } = useSafeAreaInsets();
  const sides = { paddingLeft: left + space.xLarge, paddingRight: right + space.xLarge };
  return (
    <FullScreenOverlay onCancel={onCancel}>
      <DraggableHeader style={sides}>
        <DragHandle />
        <AnalyticsOverlayHeader showTovanikIcon />
      </DraggableHeader>
      <ScrollView contentContainerStyle={[styles.body, sides]} alwaysBounceVertical={false}>
        {children}
      </ScrollView>
    </FullScreenOverlay>
  );
};

export const FreeSpace = () => <View style={styles.free} />;

export const Question = ({ title, message }: { title: string; message: string }) => (
  <>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.message}>{message}</Text>
  </>
);

export const AnswerButton = (props: { faIcon?: string; text: string; onPress: () => void }) => (
  <MarnfeldIconBtn {...props} style={styles.answer} />
);

/** The tips wait behind the open sheet, so it has to be left first. */
export const LeaveForTips = ({ onLeave }: { onLeave: () => void }) => {
  const openTips = () => {
    onLeave();
    promiseDialog(TrackingTipsOverlay).catch(logUnhandled('AnalysisCreator'));
  };
  return <TrackingTipsLink onPress={openTips} style={styles.tips} />;
};

const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingBottom: space.xLarge },
  free: { flexGrow: 1, minHeight: space.large },
  title: { ...text.title, textAlign: 'center' },
  message: { ...text.body, marginVertical: space.medium, color: colors.velor.bodyText, textAlign: 'center' },
  answer: { minHeight: 56, marginTop: space.large, backgroundColor: colors.velor.gray },
  tips: { marginVertical: space.large },
});
