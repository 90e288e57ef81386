import { Component, type PropsWithChildren } from 'react';
import { createLogger, flushLogs, logUnhandled } from '@/core/log';
import { CrashScreen } from './CrashScreen';
import { NavigationService } from './NavigationService';

const logger = createLogger('App');

/** Catches what fails while screens are drawn, and offers to build them anew. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: unknown) {
    const { activeRouteName: route, activeRouteParams: routeParams } = NavigationService;
    logger.critical('Crash', { error, route, routeParams });
    flushLogs().catch(logUnhandled('App'));
  }

  override render() {
    return this.state.hasError ? (
      <CrashScreen onTryAgain={() => this.setState({ hasError: false })} />
    ) : (
      this.props.children
    );
  }
}
