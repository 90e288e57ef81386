/*
 * Draws a guide to the tool: a header with a picture of a phone, then four questions whose answers
 * fold out. The user's role in the store picks the wording of the first answer. The accordion
 * holds the id of the one open question, and the button state, the arrow and the answer of each
 * row all follow from comparing its own id with that.
 */
import { mdiSchool } from '@mdi/js';
import { memo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Collapsible, useAccordion } from '@/components/collapsible';
import { AnimatedCollapsedArrow } from '@/components/collapsible/AnimatedCollapsedArrow';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { UserRole, webAddresses } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { useAppSelector } from '@/state/hooks';
import { getUserRole } from '@/state/profile';

const TEXTS = 'Marnfeld.ANALYSIS_RESULTS_SCREEN.HOW_TO_GUIDLINE';

/**
 * The frame and the screenshot are separate pictures, which PhonePicture lays over each other.
 */
const IPHONE_13_DEVICE_LAYOUT = `${webAddresses.assets}/assets/img/marnfeld/guide/phone-frame.png`;
const SCREENSHOT = `${webAddresses.assets}/assets/img/marnfeld/guide/screenshot.png`;

/**
 * The text keys are built from the ids, so each id needs a question and an answer among the texts.
 * Only answer 1 has a version per role: a rider gets ANSWER_1.RIDER, while answer 2 is ANSWER_2
 * for everyone.
 */
const getQuestionsAndAnswers = (isRider: boolean) =>
  ([1, 2, 3, 4] as const).map((id) => ({
    id,
    question: t(`${TEXTS}.QUESTION_${id}`),
    answer: t(id === 1 ? `${TEXTS}.ANSWER_1.${isRider ? 'RIDER' : 'TRAINER'}` : `${TEXTS}.ANSWER_${id}`),
  }));

export const HowToGuide = memo(() => {
  // Any role other than rider, including one that is not known yet, gets the trainer's answer.
  const isRider = useAppSelector(getUserRole) === UserRole.RIDER;
  // The title has words too long for a small phone.
  const titleStyle = useWindowDimensions().width < 375 ? text.subtitle : text.title;
  // With a single open id, opening one question closes the one before.
  const { openId, toggle } = useAccordion<number>();
  return (
    <View style={styles.guide}>
      <View style={[styles.header, styles.ruled]}>
        <PhonePicture />
        <View style={styles.titles}>
          <View style={styles.upperTitle}>
            <Icon path={mdiSchool} size={20} />
            <Text style={[text.body, styles.bold]}>{t(`${TEXTS}.UPPER_TITLE`)}</Text>
          </View>
          <Text accessibilityRole="header" style={titleStyle}>
            {t(`${TEXTS}.TITLE`)}
          </Text>
        </View>
      </View>
      {getQuestionsAndAnswers(isRider).map(({ id, question, answer }) => (
        <View key={id} style={styles.ruled}>
          <Touchable aria-expanded={id === openId} onPress={() => toggle(id)} style={styles.question}>
            <Text style={[text.body, styles.bold]}>{question}</Text>
            <AnimatedCollapsedArrow isCollapsed={id !== openId} />
          </Touchable>
          <Collapsible collapsed={id !== openId}>
            <Text style={[text.body, styles.answer]}>{answer}</Text>
          </Collapsible>
        </View>
      ))}
    </View>
  );
});

/**
 * It is declared below its use, which works because HowToGuide reads it only when it renders,
 * after the module has loaded.
 */
const PhonePicture = () => {
  // A fifth of the window, but at least 100: a window of 400 gives 100 and not 80, and one of 1000
  // gives 200.
  const width = Math.max(100, 0.2 * useWindowDimensions().width);
  // The sizes below are measured on a frame 169 wide and 343 high, and this factor fits them to
  // the width. At a width of 100 it is about 0.59, which makes the frame about 203 high and the
  // screenshot about 90 wide. A frame of other proportions needs new numbers for the screenshot's
  // place and size too.
  const scale = width / 169;
  return (
    <View style={{ width, height: 343 * scale }}>
      <CachedImage source={{ uri: IPHONE_13_DEVICE_LAYOUT }} style={StyleSheet.absoluteFill} />
      <CachedImage
        source={{ uri: SCREENSHOT }}
        style={{ left: 8 * scale, top: 7 * scale, width: 152 * scale, height: 328 * scale }}
      />
    </View>
  );
};

/**
 * The header and each question end in the same ruled line, so the rows need no separators between
 * them.
 */
const styles = StyleSheet.create({
  guide: { marginTop: space.xLarge, marginHorizontal: 36 },
  ruled: { borderBottomWidth: 1.5, borderColor: colors.lightPaleGray },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.large, paddingBottom: 35 },
  titles: { flex: 1, gap: 15 },
  upperTitle: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bold: { flex: 1, fontFamily: font.BOLD },
  question: { flexDirection: 'row', alignItems: 'center', gap: space.medium, paddingVertical: 22 },
  answer: { paddingBottom: 22, color: colors.velor.bodyText },
});
