import { useEffect, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useKeyboardAnimatedHeight } from '@/components/dialogs/useKeyboardAnimatedHeight';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { usePortraitOrientation } from '@/components/hooks/usePortraitOrientation';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import type { ScreenProps } from '@/navigator/routeParams';
import { BackgroundVideo } from './BackgroundVideo';
import { LoginErrorToast } from './LoginErrorToast';
import { Panel } from './panels/Panel';
import { useLandingPanel } from './useLandingPanel';
import { useLowerMargin } from './useLowerMargin';
import { useSignInRoads } from './useSignInRoads';

type Props = ScreenProps<'Landing'>;

/** Where everybody begins who isn't signed in. */
export default function Landing(screen: Props) {
  const panels = useLandingPanel();
  const roads = useSignInRoads(panels);
  const marginBottom = useRoomBelow();
  usePortraitOrientation();
  useRequestedPanel(screen, panels.openForm);
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <BackgroundVideo isDimmed={roads.isSigningIn || panels.panel !== 'HOME'} />
      <SyncSafeAreaView edges={TOP} style={styles.screen}>
        <Animated.View style={[styles.screen, { marginBottom }]}>
          <Panel panels={panels} roads={roads} />
        </Animated.View>
      </SyncSafeAreaView>
      <LoginErrorToast />
    </View>
  );
}

/** For the keyboard while it shows. */
const useRoomBelow = () => {
  const keyboardHeight = useKeyboardAnimatedHeight();
  const margin = useLowerMargin();
  return useMemo(
    () =>
      keyboardHeight.interpolate({ inputRange: [0, margin, margin + 1], outputRange: [margin, margin, margin + 1] }),
    [keyboardHeight, margin],
  );
};

/** Another screen of the stack may lead back to a certain panel. */
const useRequestedPanel = ({ navigation, route }: Props, openForm: ReturnType<typeof useLandingPanel>['openForm']) => {
  const { panel, role } = route.params ?? {};
  useEffect(() => {
    if (!panel) return;
    openForm(panel, role);
    navigation.setParams({ panel: undefined, role: undefined });
  }, [panel, role, openForm, navigation]);
};

const TOP = ['top'] as const;

const styles = StyleSheet.create({ screen: { flex: 1 } });
