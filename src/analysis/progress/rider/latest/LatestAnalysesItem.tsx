/*
 * Shows one earlier analysis as a row with its date and name, which opens to a summary. The
 * deviations are asked for when the row is mounted, not when it is opened, so that the rows drawn
 * together can share a request. The result is kept in the row and handed to the content when that
 * is drawn.
 */
import { mdiCalendarBlankOutline } from '@mdi/js';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { FastCollapsible } from '@/components/collapsible';
import { AnimatedCollapsedArrow } from '@/components/collapsible/AnimatedCollapsedArrow';
import { space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { Deviation } from '@/core/api/records/analyses';
import { logError } from '@/core/log';
import { colors } from '@/core/theme';
import { dottedDate } from '../../../dottedDate';
import { progressLook } from '../../progressLook';
import { createDetailsLoader } from './createDetailsLoader';
import { LatestAnalysesItemContent, type RiderListItem } from './LatestAnalysesItemContent';

/**
 * One loader serves all rows, as it must for their ids to be gathered. A loader per row would send
 * a request for each.
 */
const loadDetails = createDetailsLoader();

/** Null when they could not be loaded. */
const useDeviations = (analysisId: string) => {
  // The list is empty until the answer comes, and also when the answer has no details for this id.
  // Null is kept for a failed request, and the content tells the two apart.
  const [deviations, setDeviations] = useState<Deviation[] | null>([]);
  useEffect(() => {
    loadDetails(analysisId).then(
      (details) => setDeviations(details?.deviations ?? []),
      (e: unknown) => {
        // A failed batch rejects for each of its rows, so each logs its own id.
        logError('LatestAnalyses', 'Error loading analysis details', { analysisId, e });
        setDeviations(null);
      },
    );
  }, [analysisId]);
  return deviations;
};

/**
 * Closing the row keeps the deviations, since they are held here and not in the content.
 */
export const LatestAnalysesItem = memo(({ analysis }: { analysis: RiderListItem }) => {
  const [isOpen, setOpen] = useState(false);
  // The effect depends on the id alone, so opening or closing the row does not load again.
  const deviations = useDeviations(analysis.id);
  return (
    <View style={styles.item}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        <Icon path={mdiCalendarBlankOutline} size={18} />
        <Text numberOfLines={1} style={[progressLook.strong, styles.name]}>
          {`${dottedDate(analysis.date)} ${analysis.name}`}
        </Text>
        <AnimatedCollapsedArrow isCollapsed={!isOpen} />
      </Touchable>
      <FastCollapsible
        collapsed={!isOpen}
        renderContent={() => <LatestAnalysesItemContent analysis={analysis} deviations={deviations} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderColor: colors.silver },
  header: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { flex: 1 },
});
