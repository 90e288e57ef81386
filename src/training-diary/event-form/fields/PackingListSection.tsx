import { mdiChevronRight, mdiClose } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton, Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { LabelText } from '@/components/inputs';
import { spokenField } from '@/components/spokenField';
import type { PackingList } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { getChecklists } from '@/state/training-diary';
import { trackEventForm } from '../trackEventForm';

type Props = {
  packingList: PackingList | null;
  onValueChange(packingList: PackingList): void;
  onClear(): void;
  isLoggedEvent: boolean;
};

const progressOf = ({ checkboxes }: PackingList, name: string) =>
  t('TrainingDiary.PACKING_LIST.MARKED_SUBTOTAL_TOTAL', {
    name,
    subtotal: checkboxes.filter(Boolean).length,
    total: checkboxes.length,
  });

export const PackingListSection = ({ packingList, onValueChange, onClear, isLoggedEvent }: Props) => {
  const title = t('TrainingDiary.PACKING_LIST.LIST');
  const name = useAppSelector(
    (state) => getChecklists(state).lists?.find(({ id }) => id === packingList?.listId)?.name,
  );
  const summary = packingList ? progressOf(packingList, name ?? title) : t('TrainingDiary.PACKING_LIST.NO_LIST');
  const openEditor = () => {
    trackEventForm(isLoggedEvent, 'add_event_checklist_click');
    NavigationService.navigate('Checklist', { list: packingList, onDone: onValueChange });
  };
  return (
    <View>
      <Touchable onPress={openEditor} accessibilityLabel={spokenField(title, summary)}>
        <View style={styles.title}>
          <LabelText text={title} />
          <Icon path={mdiChevronRight} color={colors.tovanikGreen} />
        </View>
        <View style={styles.value}>
          <Text style={packingList ? text.body : text.label}>{summary}</Text>
        </View>
      </Touchable>
      {packingList && (
        <IconButton
          path={mdiClose}
          size={22}
          color={colors.slateGray}
          accessibilityLabel={`${t('Marnfeld.RESULT.COMPARE.OVERLAY.CLEAR')}, ${title}`}
          onPress={onClear}
          style={styles.cross}
        />
      )}
    </View>
  );
};

const ROW_HEIGHT = 52;

const styles = StyleSheet.create({
  title: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  value: {
    minHeight: ROW_HEIGHT,
    justifyContent: 'center',
    paddingVertical: space.small,
    paddingLeft: space.medium,
    paddingRight: TOUCH_SIZE,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
  cross: { position: 'absolute', top: TOUCH_SIZE, right: 0, bottom: 0, height: 'auto' },
});
