import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from '@/platform/safe-area';

type Edge = keyof EdgeInsets;

export type SyncSafeAreaViewProps = ViewProps & {
  ref?: Ref<View>;
  /** What the insets are added to; the paddings unless "margin" is asked for. */
  mode?: 'padding' | 'margin';
  /** All four when absent. */
  edges?: readonly Edge[];
};

/** Adds the safe-area insets to its own spacing at once, without measuring where it stands. */
export const SyncSafeAreaView = ({ mode = 'padding', edges, style, ...rest }: SyncSafeAreaViewProps) => {
  const insets = useSafeAreaInsets();
  return <View {...rest} style={[style, spacing(mode, edges, insets, StyleSheet.flatten(style) ?? {})]} />;
};

const spacing = (
  mode: 'padding' | 'margin',
  edges: readonly Edge[] | undefined,
  insets: EdgeInsets,
  own: ViewStyle,
) => {
  const total = (edge: Edge, ownSpace: ViewStyle['padding']) => {
    const inset = !edges || edges.includes(edge) ? insets[edge] : 0;
    if (typeof ownSpace === 'number') return ownSpace + inset;
    // A share of the parent's width can't be added to points.
    return inset === 0 && ownSpace != null ? ownSpace : inset;
  };
  return mode === 'margin'
    ? {
        marginTop: total('top', own.marginTop ?? own.marginVertical),
        marginBottom: total('bottom', own.marginBottom ?? own.marginVertical),
        marginLeft: total('left', own.marginLeft ?? own.marginHorizontal),
        marginRight: total('right', own.marginRight ?? own.marginHorizontal),
      }
    : {
        paddingTop: total('top', own.paddingTop ?? own.paddingVertical),
        paddingBottom: total('bottom', own.paddingBottom ?? own.paddingVertical),
        paddingLeft: total('left', own.paddingLeft ?? own.paddingHorizontal),
        paddingRight: total('right', own.paddingRight ?? own.paddingHorizontal),
      };
};
