/*
 * Holds the card shapes, text styles and score colours that the progress screens share.
 */
import { StyleSheet } from 'react-native';
import { radius, space, text } from '@/components/design';
import { font } from '@/core/theme';
import { CARD_COLOR } from '../horse-result/sectionLook';

/**
 * The first card rounds its lower corners with it and the later cards all four, so they stay
 * alike.
 */
export const CARD_RADIUS = 15;

export const scoreColors = { bad: '#FF4C3E', ok: '#FFCA61', good: '#02C78F' } as const;

/**
 * The text styles are flattened into plain objects before they are spread, so that single
 * properties can be overridden after them. The marker is 20 wide and high with margins of -10, so
 * its left and top position name its centre: a left of 50 covers 40 to 60. It takes no touches,
 * which lets them reach what lies under it.
 */
export const progressLook = StyleSheet.create({
  /** Continues the pace selector above it. */
  firstCard: {
    marginHorizontal: space.large,
    borderBottomLeftRadius: CARD_RADIUS,
    borderBottomRightRadius: CARD_RADIUS,
    backgroundColor: CARD_COLOR,
    overflow: 'hidden',
  },
  card: {
    marginTop: space.xLarge,
    marginHorizontal: space.large,
    borderRadius: CARD_RADIUS,
    backgroundColor: CARD_COLOR,
    overflow: 'hidden',
  },
  sideSwitch: { marginHorizontal: space.large, marginTop: space.small },
  heading: { ...StyleSheet.flatten(text.subtitle), textAlign: 'center' },
  message: { ...StyleSheet.flatten(text.label), textAlign: 'center' },
  strong: { ...StyleSheet.flatten(text.body), fontFamily: font.BOLD, fontSize: font.small, lineHeight: 18 },
  marker: {
    position: 'absolute',
    width: 20,
    height: 20,
    marginLeft: -10,
    marginTop: -10,
    borderRadius: radius.pill,
    borderWidth: 4,
    borderColor: 'white',
    backgroundColor: '#4D4D4D',
    boxShadow: '0 4px 4px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
});
