import { mdiEye, mdiPencil, mdiPlus, mdiSprout } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AnalysisToolMedia } from '@/analysis/AnalysisToolMedia';
import { Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { BlurViewPolyfill } from '@/components/marnfeld';
import type { Horse } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { LinearGradient } from '@/platform/linear-gradient';
import { cardLook } from '../cardLook';

type Props = {
  horse: Horse;
  style: StyleProp<ViewStyle>;
  onViewHorsePressed(): void;
  onViewHorseFeedPressed(): void;
  onCreateHorseEventPressed(): void;
  onOpenDiaryPressed(): void;
};

/** Keeps the white name readable on a grey horse or in snow. */
const SHADE = ['rgba(0,0,0,0.5)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0.15)'] as const;

export const HorseCard = ({ horse, style, ...actions }: Props) => {
  const { name, avatar, allowedActions } = horse;
  return (
    <View role="group" aria-label={name} style={[cardLook.rounded, styles.card, style]}>
      <CachedImage
        source={{ uri: avatar || AnalysisToolMedia.UNASSIGNED_HORSE.URL }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      <View style={styles.header}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Touchable
          onPress={actions.onViewHorsePressed}
          hitSlop={REACH}
          accessibilityLabel={allowedActions.updateHorse ? `${t('General.EDIT')} ${name}` : name}
        >
          <BlurViewPolyfill blurType="light" style={styles.circle}>
            <Icon path={allowedActions.updateHorse ? mdiPencil : mdiEye} size={18} color={colors.white} />
          </BlurViewPolyfill>
        </Touchable>
      </View>
      <View style={styles.footer}>
        <Pill icon={mdiSprout} label={t('Feed.HORSES_CAROUSEL.FEED')} onPress={actions.onViewHorseFeedPressed} />
        {allowedActions.createEvents ? (
          <Pill
            isWhite
            icon={mdiPlus}
            label={t('Feed.HORSES_CAROUSEL.ADD_EVENT')}
            onPress={actions.onCreateHorseEventPressed}
          />
        ) : (
          <Pill
            isWhite
            icon={mdiEye}
            label={t('Feed.HORSES_CAROUSEL.OPEN_DIARY')}
            onPress={actions.onOpenDiaryPressed}
          />
        )}
      </View>
    </View>
  );
};

type PillProps = { icon: string; label: string; isWhite?: boolean; onPress(): void };

const Pill = ({ icon, label, isWhite = false, onPress }: PillProps) => {
  const content = (
    <>
      <Icon path={icon} size={15} />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </>
  );
  return (
    <Touchable onPress={onPress} hitSlop={{ top: REACH, bottom: REACH }} style={styles.pillPlace}>
      {isWhite ? (
        <View style={[styles.pill, styles.white]}>{content}</View>
      ) : (
        <BlurViewPolyfill blurType="light" style={[styles.pill, styles.milky]}>
          {content}
        </BlurViewPolyfill>
      )}
    </Touchable>
  );
};

const REACH = 6;
const control = {
  height: 32,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: radius.pill,
  overflow: 'hidden',
} as const;

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', padding: space.small, backgroundColor: colors.lightgray },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: space.small },
  // Padding would show the top of a line that is cut off.
  name: { ...text.subtitle, flex: 1, margin: space.xSmall, color: colors.white },
  circle: { ...control, width: control.height },
  footer: { flexDirection: 'row', justifyContent: 'space-between', gap: space.xSmall },
  pillPlace: { flexGrow: 1, flexShrink: 1, maxWidth: 150 },
  pill: { ...control, flexDirection: 'row', gap: 3, paddingHorizontal: 6 },
  white: { backgroundColor: colors.white },
  // The blur alone leaves a dark horse too dark under the black label.
  milky: { backgroundColor: 'rgba(255,255,255,0.7)' },
  label: { ...text.caption, flexShrink: 1, fontFamily: font.BOLD, color: colors.richBlack },
});
