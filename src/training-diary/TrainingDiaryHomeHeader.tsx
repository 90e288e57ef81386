import { mdiArrowLeft } from '@mdi/js';
import { useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { FocusAwareStatusBar } from '@/components/header';
import { ColorfulSvg, type DrawingProps, Icon } from '@/components/icons';
import { InsetsPreservingSafeAreaView } from '@/components/layout';
import { createEventEmitter } from '@/core/events';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { HeaderOptions } from '@/navigator/route';
import { hasNativeDriver } from '@/platform/animation';

export const HeaderCreateButtonPressedEmitter = createEventEmitter();
export const HeaderEditButtonPressedEmitter = createEventEmitter();

type Props = { title?: string; noBackButton?: boolean };

/** The diary home shows its two buttons here once its own have scrolled away. */
const TrainingDiaryHomeHeader = ({ title, noBackButton = false }: Props) => {
  const navigation = useNavigation();
  const params: { showHeaderCreateButton?: unknown; showHeaderEditButton?: unknown } = { ...useRoute().params };
  return (
    <InsetsPreservingSafeAreaView style={styles.frame}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.buttons}>
        {noBackButton ? (
          <View />
        ) : (
          <Touchable onPress={navigation.goBack} hitSlop={HIT_SLOP} aria-label={t('General.GO_BACK')}>
            <Icon path={mdiArrowLeft} size={22} color={colors.white} />
          </Touchable>
        )}
        <View style={styles.actions}>
          <HeaderButton
            isShown={params.showHeaderCreateButton === true}
            Drawing={ColorfulSvg.Horse}
            label={t('TrainingDiary.ADD_HORSE')}
            onPress={() => HeaderCreateButtonPressedEmitter.emitEvent()}
          />
          <HeaderButton
            isShown={params.showHeaderEditButton === true}
            Drawing={ColorfulSvg.Pencil}
            label={t('General.EDIT')}
            onPress={() => HeaderEditButtonPressedEmitter.emitEvent()}
          />
        </View>
      </View>
    </InsetsPreservingSafeAreaView>
  );
};

type HeaderButtonProps = {
  isShown: boolean;
  Drawing: ComponentType<DrawingProps>;
  label: string;
  onPress: (event: GestureResponderEvent) => void;
};

/** Keeps its place while it can't be seen. */
const HeaderButton = ({ isShown, Drawing, label, onPress }: HeaderButtonProps) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: 200,
      useNativeDriver: hasNativeDriver,
    });
    fade.start();
    return () => fade.stop();
  }, [isShown, opacity]);
  return (
    <Animated.View style={{ opacity }} aria-hidden={!isShown}>
      <Touchable onPress={onPress} disabled={!isShown} activeOpacity={0.95} hitSlop={HIT_SLOP} aria-label={label}>
        <Drawing width={22} height={22} style={styles.icon} />
      </Touchable>
    </Animated.View>
  );
};

export const withTrainingDiaryHomeHeader = (title?: TextKey, { noBackButton = false } = {}): HeaderOptions => ({
  headerShown: true,
  header: ({ options }) => (
    <TrainingDiaryHomeHeader title={options.title ?? (title && t(title))} noBackButton={noBackButton} />
  ),
});

const HIT_SLOP = 5;

const styles = StyleSheet.create({
  frame: {
    paddingBottom: 10,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.deepGreen,
  },
  title: {
    minHeight: 22,
    marginTop: 8,
    fontFamily: font.BOLD,
    fontSize: font.large,
    lineHeight: 22,
    color: colors.white,
    textAlign: 'center',
  },
  buttons: {
    position: 'absolute',
    bottom: 10,
    left: 0,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  actions: { flexDirection: 'row', gap: 16 },
  icon: { color: colors.white },
});
