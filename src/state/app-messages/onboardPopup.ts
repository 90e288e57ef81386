import { createReducer } from '@reduxjs/toolkit';
import { defineAction } from '@/core/store';
import type { AppState } from '../types';

/** In window coordinates. */
export type Bounds = { x: number; y: number; width: number; height: number };

/** How far the hole around a highlighted view reaches beyond it; a negative value shrinks it. */
export type HighlightOptions = Partial<
  Record<
    | 'padding'
    | 'paddingHorizontal'
    | 'paddingVertical'
    | 'paddingLeft'
    | 'paddingRight'
    | 'paddingTop'
    | 'paddingBottom',
    number
  >
>;

type HighlightedElement = { id: string | null; bounds: Bounds | null; options: HighlightOptions | null };

type OnboardPopupState = { highlightedElement: HighlightedElement };

const initialState: OnboardPopupState = { highlightedElement: { id: null, bounds: null, options: null } };

const highlighting = defineAction<{ highlightId: string }>('SET_HIGHLIGHTED_VIEW');
const measured = defineAction<{ highlightId: string; bounds: Bounds; options: HighlightOptions | null }>(
  'MEASURED_VIEW_BOUNDS',
);

export const highlightOnboardingView = (highlightId: string) => highlighting({ highlightId });
export const measuredHighlightedViewBounds = (
  highlightId: string,
  bounds: Bounds,
  options: HighlightOptions | null = null,
) => measured({ highlightId, bounds, options });

export const onboardPopup = createReducer(initialState, (builder) => {
  builder
    // The hole stays at the former view until the new one has measured itself.
    .addCase(highlighting, ({ highlightedElement }, { highlightId }) => {
      highlightedElement.id = highlightId;
    })
    .addCase(measured, (state, { highlightId, bounds, options }) => {
      if (highlightId === state.highlightedElement.id) state.highlightedElement = { id: highlightId, bounds, options };
    });
});

export const getHighlightedElementId = (state: AppState) => state.onboardPopup.highlightedElement.id;
export const getHighlightedElementBounds = (state: AppState) => state.onboardPopup.highlightedElement.bounds;
export const getHighlightedElementOptions = (state: AppState) => state.onboardPopup.highlightedElement.options;
