import { useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import type { FieldName } from './profileValues';

/** Stays free above a field that is brought into view. */
const ROOM_ABOVE = 140;
const LEAST_ROOM_ABOVE = 20;

/** Where the fields stand on the page, for bringing one into view. */
export const useFieldPlaces = () => {
  const scrollView = useRef<ScrollView>(null);
  const page = useRef<View>(null);
  const [places] = useState(() => {
    const views = new Map<string, View | null>();
    const scrollTo = (name: string, roomAbove: number, animated: boolean) => {
      if (!page.current) return;
      views.get(name)?.measureLayout(page.current, (_x, y) => {
        scrollView.current?.scrollTo({ y: Math.max(0, y - roomAbove), animated });
      });
    };
    return {
      /** The `ref` of the view that holds the field. */
      of: (name: FieldName) => (view: View | null) => {
        views.set(name, view);
      },
      show: (name: string) => scrollTo(name, ROOM_ABOVE, true),
      /**
       * What the field opens below itself shows above a phone's keyboard then. At once: half way there, an arriving
       * keyboard would find the field too low and stop it right above itself.
       */
      makeRoomBelow: (name: FieldName) => scrollTo(name, LEAST_ROOM_ABOVE, false),
    };
  });
  return { scrollView, page, places };
};

export type FieldPlaces = ReturnType<typeof useFieldPlaces>['places'];
