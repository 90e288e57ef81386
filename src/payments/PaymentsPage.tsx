import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { DragContainer } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { Transactions } from '@/transactions/Transactions';
import { ProviderBadge } from './ProviderBadge';

const HEADER_LINE_HEIGHT = 40;

type Props = { header: ReactNode; areaHeight: number; children: ReactNode };

/** Both roles' page: what they pay or are paid with, and the invoices in a panel that can be drawn over it. */
export const PaymentsPage = ({ header, areaHeight, children }: Props) => (
  <View style={styles.screen}>
    {header}
    <View style={styles.body}>
      <View style={{ height: areaHeight }}>{children}</View>
      <View style={styles.panelTrack}>
        <DragContainer headerElement={<ProviderBadge />}>
          <Transactions />
        </DragContainer>
      </View>
    </View>
  </View>
);

export const AreaLoading = () => <LoadingScreen size="small" containerStyle={styles.loading} />;

export const AreaMessage = ({ message, children }: { message: string; children?: ReactNode }) => (
  <View style={styles.message}>
    <Text style={styles.messageText}>{message}</Text>
    {children}
  </View>
);

export const AreaFailure = ({ message, onTryAgain }: { message: string; onTryAgain: () => void }) => (
  <AreaMessage message={message}>
    <Btn text={t('General.TRY_AGAIN')} onPress={() => onTryAgain()} />
  </AreaMessage>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.deepGreen },
  body: { flex: 1, overflow: 'hidden' },
  // The panel's positions count from the header's top, whatever the height of the status bar above it.
  panelTrack: { ...StyleSheet.absoluteFill, top: -HEADER_LINE_HEIGHT, pointerEvents: 'box-none' },
  loading: { backgroundColor: 'transparent' },
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xLarge,
    paddingHorizontal: space.xxLarge,
  },
  messageText: { ...text.body, color: colors.white, textAlign: 'center' },
});
