import { mdiTrashCanOutline } from '@mdi/js';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons';
import { TimePicker } from '@/components/dates';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { BackControl, FocusAwareStatusBar } from '@/components/header';
import { TrackEventContext, useLoadAndQuitEvents, useTrackEvent } from '@/components/hooks';
import { LabelText, lineDateFieldLook, ValidationError } from '@/components/inputs';
import { Field, useIsSending } from '@/components/inputs/form';
import { ActionSheetLikeScrollView, SyncSafeAreaView } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import { horseScreenStyles } from '@/components/searchable-list';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import { NotesInput } from '../horse-editor/NotesInput';
import { SaveButtons } from '../horse-editor/SaveButtons';
import { FeedList } from './FeedList';
import type { FeedForm } from './feedForm';
import { useDailyFeedEditor } from './useDailyFeedEditor';

const GROUPS = ['hayFeeds', 'hardFeeds', 'supplements'] as const;

export default function HorseDailyFeed(screen: ScreenProps<'HorseDailyFeed'>) {
  const { navigation } = screen;
  const { horseName, dailyFeed, allowedToEditHorse } = screen.route.params;
  const [prefix] = useState(dailyFeed.id ? 'd_edit_daily_feed_' : 'd_add_daily_feed_');
  const track = useCallback((name: string) => trackDiaryEvent(`${prefix}${name}`), [prefix]);
  useLoadAndQuitEvents(prefix);
  const { form, scrollView, save, remove } = useDailyFeedEditor(screen, track);
  const userId = useAppSelector(getUserId);

  const isReadOnly = !allowedToEditHorse;
  const isAuthor = Boolean(dailyFeed.id) && dailyFeed.authorId === userId;
  const goBack = (event: string) => {
    track(event);
    if (navigation.isFocused()) navigation.goBack();
  };
  const pressSave = () => {
    track('save_click');
    save();
  };

  if (useIsSending(form)) return <LoadingScreen text={t('General.DATA_IS_BEING_SAVED')} />;
  return (
    <TrackEventContext value={track}>
      <SyncSafeAreaView edges={['top']} style={horseScreenStyles.container}>
        <FocusAwareStatusBar barStyle="light-content" />
        <ActionSheetLikeScrollView
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          renderTopArea={() => (
            <TopArea
              horseName={horseName}
              mealName={dailyFeed.name}
              onBack={() => goBack('back_click')}
              onDelete={isAuthor ? remove : undefined}
            />
          )}
        >
          <View style={styles.rows}>
            <TimeField form={form} isReadOnly={isReadOnly} />
            {GROUPS.map((group) => (
              <FeedList key={group} form={form} group={group} isReadOnly={isReadOnly} />
            ))}
            <Field form={form} name="notes">
              {({ value, onChange }) => (
                <NotesInput
                  label={t('DailyFeed.NOTES_LABEL')}
                  placeholder={t('DailyFeed.NOTES_PLACEHOLDER')}
                  value={value}
                  isReadOnly={isReadOnly}
                  onFocus={() => track('notes_click')}
                  onChange={onChange}
                />
              )}
            </Field>
            {allowedToEditHorse && (
              <SaveButtons otherText={t('General.CANCEL')} onOther={() => goBack('cancel_click')} onSave={pressSave} />
            )}
          </View>
        </ActionSheetLikeScrollView>
      </SyncSafeAreaView>
    </TrackEventContext>
  );
}

const TimeField = ({ form, isReadOnly }: { form: FeedForm; isReadOnly: boolean }) => {
  const track = useTrackEvent();
  return (
    <Field form={form} name="time">
      {({ value, fault, onChange }) => (
        <View style={styles.time}>
          <LabelText text={t('DailyFeed.TIME_LABEL')} />
          <TimePicker
            {...lineDateFieldLook}
            value={value}
            onValueChange={(time) => {
              onChange(time);
              form.touch('time');
            }}
            placeholder={t('DailyFeed.TIME_PLACEHOLDER')}
            disabled={isReadOnly}
            canResetValue={!isReadOnly}
            onShow={() => track('time_click')}
            trackReset={() => track('time_clear')}
          />
          {fault && <ValidationError text={t(fault, { defaultValue: fault })} />}
        </View>
      )}
    </Field>
  );
};

type TopAreaProps = { horseName: string; mealName?: string | null; onBack: () => void; onDelete?: () => void };

const TopArea = ({ horseName, mealName, onBack, onDelete }: TopAreaProps) => (
  <View style={styles.top}>
    <View style={styles.bar}>
      <View style={styles.side}>
        <BackControl arrow onPress={onBack} />
      </View>
      <Text numberOfLines={1} style={styles.horseName}>
        {horseName}
      </Text>
      <View style={styles.side}>
        {onDelete && (
          <IconButton
            path={mdiTrashCanOutline}
            color={colors.white}
            accessibilityLabel={t('General.DELETE')}
            onPress={onDelete}
            style={styles.trash}
          />
        )}
      </View>
    </View>
    <Text accessibilityRole="header" style={styles.mealName}>
      {mealName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  top: { paddingHorizontal: space.large, paddingTop: space.small, paddingBottom: space.xLarge },
  bar: { height: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
  side: { width: TOUCH_SIZE },
  trash: { marginLeft: 10 },
  horseName: { ...text.subtitle, flex: 1, color: colors.white, textAlign: 'center' },
  mealName: {
    ...text.title,
    color: colors.mintGreen,
    letterSpacing: 0.6,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  rows: { gap: 28, paddingTop: space.small },
  time: { gap: space.xSmall },
});
