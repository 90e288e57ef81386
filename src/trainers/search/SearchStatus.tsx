import { StyleSheet, Text, View } from 'react-native';
import { Note } from '@/components/cards/Note';
import { space, text } from '@/components/design';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { continueSearch } from '@/state/trainers';

/** Between the form and what it found. */
export const ResultsHeading = () => {
  const title = useAppSelector(({ trainers }) => trainers.resultsTitle);
  const outcome = useAppSelector(({ trainers: { trainers, loading, hasFailed } }) => {
    if (trainers?.length) return 'found';
    return trainers && !loading && !hasFailed ? 'nobody' : 'unknown';
  });
  if (outcome === 'unknown') return <View style={styles.gap} />;
  return (
    <View accessibilityLiveRegion="polite" style={styles.heading}>
      <Text accessibilityRole="header" style={text.subtitle}>
        {outcome === 'found' ? title : t('Trainers.NOT_FOUND')}
      </Text>
      {outcome === 'nobody' && <Note label={t('General.TIPS')} text={t('Trainers.SEARCH_TIPS')} />}
    </View>
  );
};

export const SearchFooter = () => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ trainers }) => trainers.loading);
  const hasFailed = useAppSelector(({ trainers }) => trainers.hasFailed);
  if (isLoading) return <LoadingScreen size="large" containerStyle={styles.loading} />;
  if (!hasFailed) return null;
  return <LoadFailure onTryAgain={() => dispatch(continueSearch()).catch(logUnhandled('TrainersHome'))} />;
};

const styles = StyleSheet.create({
  gap: { height: 40 },
  heading: { gap: space.small, paddingTop: space.xLarge, paddingBottom: space.small },
  loading: { flex: 0, minHeight: 90 },
});
