import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Collapsible } from '@/components/collapsible';
import { radius, space, text } from '@/components/design';
import { KeyboardReservedSpace } from '@/components/layout';
import {
  AnalyticsOverlayHeader,
  BackCircleArrowButton,
  DraggableHeader,
  DragHandle,
  FullScreenOverlay,
} from '@/components/marnfeld';
import { colors } from '@/core/theme';

type Props = {
  title: string;
  message: string;
  isTitleCollapsed?: boolean;
  aboveList?: ReactNode;
  onCancel(): void;
  /** The list. */
  children: ReactNode;
};

/** The sheet on which a student or a horse is picked. */
export const PickOverlay = ({ title, message, isTitleCollapsed = false, aboveList, onCancel, children }: Props) => (
  <FullScreenOverlay onCancel={onCancel}>
    <View style={styles.sheet}>
      <DraggableHeader style={styles.header}>
        <DragHandle />
        <AnalyticsOverlayHeader />
      </DraggableHeader>
      <Collapsible collapsed={isTitleCollapsed} style={styles.titles}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.message}>{message}</Text>
      </Collapsible>
      {aboveList}
      <View style={styles.panel}>{children}</View>
      <BackCircleArrowButton onPress={onCancel} style={styles.back} />
      <KeyboardReservedSpace />
    </View>
  </FullScreenOverlay>
);

export const EmptyListText = ({ children }: { children: string }) => (
  <Text style={[styles.message, styles.empty]}>{children}</Text>
);

export const pickListContent = { paddingHorizontal: space.large, paddingBottom: space.large };

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingHorizontal: space.large },
  header: { paddingBottom: space.large },
  titles: { gap: space.small, paddingVertical: space.large },
  title: { ...text.title, textAlign: 'center' },
  message: { ...text.body, color: colors.velor.bodyText, textAlign: 'center' },
  panel: {
    flex: 1,
    marginTop: space.large,
    overflow: 'hidden',
    borderRadius: radius.card,
    backgroundColor: colors.velor.gray,
  },
  empty: { paddingTop: space.xxLarge, paddingHorizontal: space.small },
  back: { marginVertical: space.medium },
});
