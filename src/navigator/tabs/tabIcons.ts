import {
  mdiAccountSearch,
  mdiAccountSearchOutline,
  mdiCalendarCheck,
  mdiCalendarCheckOutline,
  mdiHomeVariant,
  mdiHomeVariantOutline,
  mdiNotebook,
  mdiNotebookOutline,
  mdiViewDashboard,
  mdiViewDashboardOutline,
} from '@mdi/js';
import type { ComponentType } from 'react';
import type { DrawingProps } from '@/components/icons';
import { shape } from '@/components/icons/drawing';
import { horseHeadOutline, horseHeadSolid } from '@/components/icons/horsePaths';

type TabIcon = { unselected: ComponentType<DrawingProps>; selected: ComponentType<DrawingProps> };

/** An outline that fills when its tab is in front. */
export const tabIcons = {
  feed: { unselected: shape({ path: mdiHomeVariantOutline }), selected: shape({ path: mdiHomeVariant }) },
  tools: {
    unselected: shape({ path: horseHeadOutline }),
    selected: shape({ path: horseHeadSolid }),
  },
  diary: { unselected: shape({ path: mdiNotebookOutline }), selected: shape({ path: mdiNotebook }) },
  kesmora: { unselected: shape({ path: mdiViewDashboardOutline }), selected: shape({ path: mdiViewDashboard }) },
  trainers: { unselected: shape({ path: mdiAccountSearchOutline }), selected: shape({ path: mdiAccountSearch }) },
  activities: { unselected: shape({ path: mdiCalendarCheckOutline }), selected: shape({ path: mdiCalendarCheck }) },
} satisfies Record<string, TabIcon>;
