import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { PreviewProps, TrackerModule } from './contract';
import { createPageLink, type PageLink } from './web-view/pageLink';

export type { TrackingOptions } from './contract';
export { MarnfeldEventEmitter } from './events';

/** Only a page of an https origin gets the camera. Nothing is fetched from there: the script comes from the app. */
const EMPTY_PAGE = {
  html: '<!doctype html><meta name="viewport" content="width=device-width,initial-scale=1,viewport-fit=cover"><body style="margin:0;background:#000">',
  baseUrl: 'https://localhost/',
};

/** That of the newest view. It stays when the view goes, for the clip that may have to be ended. */
let newestLink: PageLink | undefined;

const linkToPage = () => {
  if (!newestLink) throw new Error('The camera view is not drawn.');
  return newestLink;
};

export const MarnfeldModule: TrackerModule = {
  startLiveTracking: async (options) => {
    const link = linkToPage();
    await link.start(options).catch(async (error) => {
      // The page was gone already, but the system has told it only now.
      if (linkToPage() === link) throw error;
      await linkToPage().start(options);
    });
  },
  stopLiveTracking: async () => newestLink?.stop(),
  startLiveTrackingRecording: async ({ outputVideoUri }) => linkToPage().startClip(outputVideoUri),
  stopLiveTrackingRecording: async () => linkToPage().stopClip(),
};

export const MarnfeldLive = ({ style }: PreviewProps) => {
  const webView = useRef<WebView>(null);
  const createLink = () => createPageLink((script) => webView.current?.injectJavaScript(script));
  const [{ link, pageNumber }, setPage] = useState(() => ({ link: createLink(), pageNumber: 1 }));

  useEffect(() => {
    newestLink = link;
    return link.close;
  }, [link]);

  /** A phone ends the page of an app in the background first. The next start gets a new one. */
  const handleEndOfPage = () => {
    const wasTracking = link.isTracking();
    link.fail('The system ended the page.');
    if (wasTracking) return;
    newestLink = createLink();
    setPage({ link: newestLink, pageNumber: pageNumber + 1 });
  };

  return (
    <View style={[styles.view, style]} aria-hidden>
      <WebView
        key={pageNumber}
        ref={webView}
        source={EMPTY_PAGE}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        mediaCapturePermissionGrantType="grantIfSameHostElseDeny"
        scrollEnabled={false}
        onLoad={link.onLoaded}
        onMessage={({ nativeEvent }) => link.hear(nativeEvent.data)}
        onError={({ nativeEvent }) => link.fail(nativeEvent.description)}
        onRenderProcessGone={handleEndOfPage}
        onContentProcessDidTerminate={handleEndOfPage}
        style={styles.page}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  view: { pointerEvents: 'none' },
  page: { backgroundColor: 'black' },
});
