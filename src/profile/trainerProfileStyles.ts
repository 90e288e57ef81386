/*
 * Builds the style sheet for profile screens: the scrolling page, the error state, the rows of
 * caption and content, and the chat and share buttons. The caption's width, 126 on a small screen
 * and 135 otherwise, is settled once when the module loads, and the content takes what is left of
 * the row.
 */
import { StyleSheet } from 'react-native';
import { space, text } from '@/components/design';
import { colors, font, size } from '@/core/theme';

/**
 * Spread first into three button styles, so keys written after it win. A radius of 40 is more than
 * half the height of 48, which makes the ends fully round. Without `as const` the words such as
 * 'row' would widen to `string`, which the style types refuse.
 */
const pillButton = {
  width: 168,
  height: 48,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: space.small,
  paddingHorizontal: space.medium,
  borderRadius: 40,
} as const;

/**
 * Part of `item`, so a row brings its own line along, the last one of a list included.
 */
const line = { borderBottomWidth: 1, borderBottomColor: colors.mintGreen } as const;

/** The look that the rider's profile and the trainer's share. */
export const trainerProfileStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  scrollContent: { flexGrow: 1, paddingBottom: 25, backgroundColor: colors.bgGreen },
  cards: { paddingHorizontal: space.large },
  errorScreen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.large,
    padding: space.xLarge,
  },
  errorText: { ...text.body, textAlign: 'center' },
  errorRetry: { width: 'auto', minWidth: 200 },

  item: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingVertical: space.small, ...line },
  itemCaption: {
    width: size.isSmall ? 126 : 135,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingRight: space.xSmall,
  },
  itemCaptionText: { ...text.label, flexShrink: 1, fontFamily: font.BOLD, color: colors.black },
  itemContent: { ...text.label, flex: 1, minWidth: 0 },

  buttonRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: space.medium,
    marginVertical: space.medium,
  },
  chatRoomBtn: {
    ...pillButton,
    alignSelf: 'center',
    marginVertical: space.medium,
    backgroundColor: colors.tovanikGreen,
  },
  trainerChatRoomBtn: { ...pillButton, backgroundColor: colors.tovanikGreen },
  shareProfileBtn: { ...pillButton, backgroundColor: colors.softGreen },
  btnLabel: {
    flexShrink: 1,
    fontFamily: font.BOLD,
    fontSize: font.small,
    color: colors.richBlack,
    textTransform: 'uppercase',
  },
  newMessage: { width: 9, height: 9, borderRadius: 4.5, backgroundColor: colors.softOrange },
});
