import { memo } from 'react';
import { colors } from '@/core/theme';
import { StarRounded } from './ownDrawings';

const SIZE = 30;

const star = (color: string, fill: string) =>
  memo(() => <StarRounded width={SIZE} height={SIZE} fill={fill} stroke={color} strokeWidth={1.4} />);

export const starOrangeFilled = star(colors.softOrange, colors.softOrange);
export const starOrangeOutline = star(colors.softOrange, 'none');
export const starMagentaFilled = star(colors.wisteria, colors.wisteria);
export const starMagentaOutline = star(colors.wisteria, 'none');
