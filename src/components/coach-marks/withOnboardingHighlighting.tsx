import { type ComponentType, type Ref, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { getHighlightedElementId, type HighlightOptions, measuredHighlightedViewBounds } from '@/state/app-messages';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { measureHighlighted } from './measureHighlighted';

/** For the view that is to be highlighted; on Android it needs `collapsable={false}`. */
export type HighlightProps = { highlightRef?: Ref<View> };

/** Makes a component one that a coach mark can point at by its `highlightId`. */
export const withOnboardingHighlighting =
  (options: HighlightOptions = {}) =>
  <Props extends HighlightProps>(Component: ComponentType<Props>) => {
    const Highlightable = ({ highlightId, ...props }: Omit<Props, 'highlightRef'> & { highlightId?: string }) => {
      const view = useRef<View>(null);
      const dispatch = useAppDispatch();
      const isHighlighted = useAppSelector(
        (state) => highlightId !== undefined && getHighlightedElementId(state) === highlightId,
      );

      useEffect(() => {
        if (!isHighlighted || highlightId === undefined) return undefined;
        return measureHighlighted(view, (bounds) =>
          dispatch(measuredHighlightedViewBounds(highlightId, bounds, options)),
        );
      }, [isHighlighted, highlightId, dispatch]);

      return <Component {...(props as Props)} highlightRef={view} />;
    };
    return Highlightable;
  };
