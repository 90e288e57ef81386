import { ScrollView, StyleSheet, Text } from 'react-native';
import { space, text as texts } from '@/components/design';
import { OkDialog } from '@/components/dialogs/OkDialog';

/** The whole of what the trainer wrote about a lesson. */
export const FeedbackDialog = ({ text, onClose }: { text: string; onClose(): void }) => (
  <OkDialog onOk={onClose} style={styles.dialog}>
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <Text style={texts.body}>{text}</Text>
    </ScrollView>
  </OkDialog>
);

const styles = StyleSheet.create({ dialog: { maxHeight: '75%' }, content: { padding: space.small } });
