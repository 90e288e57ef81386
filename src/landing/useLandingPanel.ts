import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { UserRole } from '@/core/settings';
import { backButton } from '@/platform/back-button';
import { hideLoginErrorToast } from './LoginErrorToast';

export type LandingPanel = 'HOME' | 'LOGIN' | 'RESTORE' | 'ROLE_PICKER';
type Choice = UserRole | undefined;
/** The password panel opens in that role, else in the rider's. */
type Shown = { panel: LandingPanel; role?: UserRole };

/** Which panel shows, and the one question that several roads ask: rider or trainer? */
export const useLandingPanel = () => {
  const [{ panel, role }, setPanel] = useState<Shown>({ panel: 'HOME' });
  const settleRoleChoice = useRef<(role: Choice) => void>(undefined);

  const openForm = useCallback((next: LandingPanel, forRole?: UserRole) => {
    hideLoginErrorToast();
    setPanel({ panel: next, role: forRole });
  }, []);

  /** Without a role when the picker's back arrow is pressed; never answers when the picker is left otherwise. */
  const openRolePickerAsync = () =>
    new Promise<Choice>((resolve) => {
      settleRoleChoice.current = resolve;
      openForm('ROLE_PICKER');
    });
  const handleChooseRole = (role: Choice) => settleRoleChoice.current?.(role);

  useHardwareBack(panel, openForm);
  return { panel, role, openForm, openRolePickerAsync, handleChooseRole };
};

const useHardwareBack = (panel: LandingPanel, openForm: (panel: LandingPanel) => void) => {
  const navigation = useNavigation();
  const handleBack = useEffectEvent(() => {
    // Under another screen of the stack, the press belongs to that screen.
    if (panel === 'HOME' || !navigation.isFocused()) return false;
    openForm(panel === 'RESTORE' ? 'LOGIN' : 'HOME');
    return true;
  });
  useEffect(() => backButton.add(() => handleBack()), []);
};
