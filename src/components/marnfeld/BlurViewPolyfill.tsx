/*
 * Puts its children on a blurred ground on iOS and on a plain coloured one elsewhere, behind the
 * same props.
 */
import type { ComponentProps } from 'react';
import { View, type ViewProps } from 'react-native';
import { isIOS } from '@/core/settings';
import { BlurView } from '@/platform/blur';

type BlurType = ComponentProps<typeof BlurView>['tint'];

/**
 * The last two hex digits are the opacity: `88` is 136 of 255, about 53%, and `66` is 40%. A tint
 * without an entry, such as `default`, gives a transparent ground.
 */
const substitutes: { [Type in NonNullable<BlurType>]?: string } = { light: '#ffffff88', dark: '#00000066' };

type Props = ViewProps & { blurType?: BlurType; blurAmount?: number };

/** Where the system can't blur quickly, a translucent ground takes the place. */
export const BlurViewPolyfill = ({ blurType = 'default', blurAmount, style, ...rest }: Props) =>
  isIOS ? (
    <BlurView {...rest} tint={blurType} intensity={blurAmount} style={style} />
  ) : (
    <View {...rest} style={[{ backgroundColor: substitutes[blurType] ?? 'transparent' }, style]} />
  );
