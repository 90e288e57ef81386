import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { WebPage } from '@/platform/web-view';

export const WebViewScreen = ({ uri, title }: { uri: string; title?: string }) => {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.screen}>
      <WebPage uri={uri} title={title} onLoad={() => setLoading(false)} style={styles.screen} />
      {isLoading && (
        <View style={styles.overlay}>
          <View style={styles.plate}>
            <ActivityIndicator size="large" color={colors.white} />
          </View>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  plate: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.tovanikGreen,
  },
});
