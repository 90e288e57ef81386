import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView } from 'react-native';
import { FocusAwareStatusBar } from '@/components/header';
import { TrackEventContext, useLoadAndQuitEvents } from '@/components/hooks';
import { Field } from '@/components/inputs/form';
import { ActionSheetLikeScrollView, SyncSafeAreaView } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import { horseScreenStyles } from '@/components/searchable-list';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { hasNativeDriver } from '@/platform/animation';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getHorseSavingLoading,
  getMyHorses,
  loadHorsesNearestScheduledReminders,
  resetHorsesNearestScheduledReminders,
} from '@/state/training-diary';
import { DailyFeedTab } from '../daily-feeds/DailyFeedTab';
import { EditHorseTab } from '../EditHorseTab';
import { HorseTopArea } from './HorseTopArea';
import { HorseInfoTab } from './info/HorseInfoTab';
import { useHorseDailyFeeds } from './useHorseDailyFeeds';
import { type OpenedEditor, useHorseEditor } from './useHorseEditor';

export const HorseEditorView = (props: OpenedEditor) => {
  const { horseId, initialTab } = props.params;
  const hasOtherHorses = useAppSelector((state) => getMyHorses(state)?.some(({ id }) => id !== horseId) ?? false);
  const isSaving = useAppSelector(getHorseSavingLoading);
  const handleTrackEvent = useEditorEvents(horseId, hasOtherHorses);
  const { tab, setTab, infoOpacity } = useTabs(initialTab);
  const scrollView = useRef<ScrollView>(null);
  const showNames = () => {
    setTab(EditHorseTab.HORSE_INFO);
    // At once: a browser gives up a glide when the message appears above it.
    scrollView.current?.scrollTo({ y: 0, animated: false });
  };
  const editor = useHorseEditor({ ...props, onInvalid: showNames });
  const feeds = useHorseDailyFeeds(editor, props.navigation);
  useScheduledReminders(horseId);

  const { horse, form } = editor;
  const allowedToEditHorse = horse?.allowedActions.updateHorse ?? true;
  const isInfoTab = tab === EditHorseTab.HORSE_INFO;

  if (isSaving) return <LoadingScreen text={t('General.DATA_IS_BEING_SAVED')} />;
  return (
    <TrackEventContext value={handleTrackEvent}>
      <SyncSafeAreaView edges={['top']} style={horseScreenStyles.container}>
        <FocusAwareStatusBar barStyle="light-content" />
        <ActionSheetLikeScrollView
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          contentBackgroundColor={isInfoTab ? undefined : colors.mintGreen}
          renderTopArea={() => (
            <HorseTopArea
              form={form}
              photo={horse?.photoAltSizes?.photo256x256}
              allowedToEditHorse={allowedToEditHorse}
              currentTab={tab}
              onTabChange={setTab}
            />
          )}
        >
          {isInfoTab ? (
            <Animated.View style={{ flexGrow: 1, opacity: infoOpacity }}>
              <HorseInfoTab
                horseId={horse?.id}
                form={form}
                canSetFavouriteHorse={hasOtherHorses}
                allowedToEditHorse={allowedToEditHorse}
                onSave={editor.handleSaveHorsePressed}
                onDeletePressed={editor.handleDeleteHorse}
              />
            </Animated.View>
          ) : (
            <Field form={form} name="name">
              {({ value }) => (
                <DailyFeedTab
                  horseName={value}
                  data={feeds.data}
                  isLoading={feeds.loading}
                  allowedToEditHorse={allowedToEditHorse}
                  onFeedListItemPress={feeds.handleFeedListItemPress}
                  onShareDailyFeeds={feeds.handleShareDailyFeeds}
                />
              )}
            </Field>
          )}
        </ActionSheetLikeScrollView>
      </SyncSafeAreaView>
    </TrackEventContext>
  );
};

const useEditorEvents = (horseId: string | null | undefined, hasHorses: boolean) => {
  const addingPrefix = hasHorses ? 'd_add_horse_' : 'd_empty_add_horse_';
  const prefix = horseId ? 'd_edit_horse_' : addingPrefix;
  useLoadAndQuitEvents(prefix);
  return useCallback((name: string) => trackDiaryEvent(`${prefix}${name}`), [prefix]);
};

const useTabs = (initialTab: EditHorseTab | null | undefined) => {
  const [tab, setTab] = useState(initialTab ?? EditHorseTab.HORSE_INFO);
  const [infoOpacity] = useState(() => new Animated.Value(1));

  // A link may ask for a tab of the editor that is open already.
  useEffect(() => setTab(initialTab ?? EditHorseTab.HORSE_INFO), [initialTab]);

  useEffect(() => {
    if (tab === EditHorseTab.DAILY_FEED) return infoOpacity.setValue(0);
    const settings = { toValue: 1, duration: 600, useNativeDriver: hasNativeDriver, isInteraction: false };
    Animated.timing(infoOpacity, settings).start();
  }, [tab, infoOpacity]);

  return { tab, setTab, infoOpacity };
};

const useScheduledReminders = (horseId: string | null | undefined) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (horseId) dispatch(loadHorsesNearestScheduledReminders([horseId])).catch(logUnhandled('EditHorse'));
    return () => dispatch(resetHorsesNearestScheduledReminders());
  }, [dispatch, horseId]);
};
