import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, TOUCH_SIZE } from '@/components/design';
import { FocusAwareStatusBar, StatusBarPriority, useShouldDrawStatusBar } from '@/components/header';
import { ColorfulSvg } from '@/components/icons';
import { SyncSafeAreaView } from '@/components/layout';
import type { HeaderBanner } from '@/core/api';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import { colors, font } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { getHeaderBanner, getShowBanner, hideAppBanner, loadAppHeaderBanner } from '@/state/app-messages';
import { getStore } from '@/state/getStore';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { NavigationService } from '../NavigationService';
import { BannerIcon } from './BannerIcon';
import { needsParams } from './needsParams';

const logger = createLogger('AppHeader');

/** Only on entering a screen: a server without a banner isn't asked again and again. */
const loadMissingBanner = () => {
  const { dispatch, getState } = getStore();
  if (!getHeaderBanner(getState())) dispatch(loadAppHeaderBanner());
};

/** The server's message at the top of a screen, until the person closes it. */
export const AppHeader = () => {
  const banner = useAppSelector(getHeaderBanner);
  const isOpen = useAppSelector(getShowBanner);
  useEffect(loadMissingBanner, []);
  return banner && isOpen ? <Banner {...banner} /> : null;
};

const Banner = ({ text, icon, screen }: HeaderBanner) => {
  const dispatch = useAppDispatch();
  const ownsStatusBar = useShouldDrawStatusBar(StatusBarPriority.APP_HEADER);

  const open = () => {
    if (needsParams(screen)) logger.warn('The banner names a screen that needs parameters', { screen });
    else NavigationService.open(screen);
    attribution.logEvent(`${screen} banner Click`);
  };

  return (
    <SyncSafeAreaView edges={ownsStatusBar ? EDGES_WITH_TOP : EDGES} style={styles.strip}>
      {ownsStatusBar && <FocusAwareStatusBar barStyle="dark-content" />}
      <Touchable
        onPress={() => dispatch(hideAppBanner())}
        hitSlop={16}
        accessibilityLabel={t('General.CLOSE')}
        style={styles.close}
      >
        <ColorfulSvg.Cross width={20} height={20} fill={colors.white} />
      </Touchable>
      <Touchable onPress={open} style={styles.message}>
        <Text style={styles.text}>{text}</Text>
        <BannerIcon name={icon} />
      </Touchable>
    </SyncSafeAreaView>
  );
};

const EDGES = ['left', 'right'] as const;
const EDGES_WITH_TOP = ['top', ...EDGES] as const;

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'stretch', backgroundColor: colors.tovanikGreen },
  close: { justifyContent: 'center', paddingLeft: space.large, paddingRight: space.medium },
  message: {
    flex: 1,
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingVertical: space.small,
    paddingRight: space.large,
  },
  text: {
    flex: 1,
    fontFamily: font.BOLD,
    fontSize: font.normal,
    lineHeight: 20,
    color: colors.white,
  },
});
