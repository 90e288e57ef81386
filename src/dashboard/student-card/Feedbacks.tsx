import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { t } from '@/core/i18n';
import { getRiderFeedback, loadAllFeedbackForRider } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { dashboardStyles } from '../dashboardStyles';
import { EmptyNote } from '../EmptyNote';
import { FeedbackDialog } from '../FeedbackDialog';
import { useStudentPart } from '../useStudentPart';
import { FeedbackCard } from './FeedbackCard';

export const Feedbacks = ({ riderId }: { riderId: string }) => {
  const { status, reload } = useStudentPart('feedback', riderId, loadAllFeedbackForRider);
  const [fullText, setFullText] = useState<string>();
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={[dashboardStyles.heading, styles.heading]}>
        {t('PremiumCRM.FEEDBACKS')}
      </Text>
      {status === 'loading' && <LoadingScreen size="large" containerStyle={dashboardStyles.sectionLoader} />}
      {status === 'failed' && <LoadFailure onTryAgain={reload} />}
      {status === 'ready' && <Cards onMore={setFullText} />}
      {fullText !== undefined && <FeedbackDialog text={fullText} onClose={() => setFullText(undefined)} />}
    </View>
  );
};

const Cards = ({ onMore }: { onMore(text: string): void }) => {
  const feedbacks = useAppSelector(getRiderFeedback);
  if (!feedbacks?.length) return <EmptyNote text={t('PremiumCRM.NO_FEEDBACKS')} />;
  return (
    <View style={styles.box}>
      <RecyclingList
        horizontal
        data={feedbacks}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.item}>
            <FeedbackCard feedback={item} onMore={onMore} />
          </View>
        )}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      />
    </View>
  );
};

/** Higher than a card, for its shadow. */
const ROW_HEIGHT = 198;

const styles = StyleSheet.create({
  section: { marginTop: space.xLarge, marginBottom: space.medium },
  heading: { marginHorizontal: space.large, marginBottom: space.small },
  box: { height: ROW_HEIGHT },
  strip: { paddingRight: space.large },
  item: { height: ROW_HEIGHT, paddingTop: space.xSmall, paddingLeft: space.large },
});
