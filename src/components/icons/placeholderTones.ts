import { colors } from '@/core/theme/colors';

const [, shade, figure, , accent] = colors.complementary;

/** The quiet greens of people and horses without a photo. */
export const placeholderTones = { ground: '#DCEBE6', figure, shade, accent };
