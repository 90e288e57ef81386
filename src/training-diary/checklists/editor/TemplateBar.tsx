import { mdiChevronDown, mdiClose, mdiPencil } from '@mdi/js';
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { ColorfulSvg, Icon } from '@/components/icons';
import type { ChecklistRecord } from '@/core/api';
import { interpolate } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = { list: ChecklistRecord; isBusy: boolean; onChoose(): void; onEdit(): void; onDelete(): void };

const lastChangeOf = ({
  isNewlyCreatedChecklist,
  date,
  modifierName,
}: NonNullable<ChecklistRecord['modificationsInfo']>) => {
  const day = dayjs(date).format('ll');
  return isNewlyCreatedChecklist
    ? interpolate(t('TrainingDiary.PACKING_LIST.NEWLY_CREATED_TEMPLATE'), { creationDate: day, modifierName })
    : interpolate(t('TrainingDiary.PACKING_LIST.LAST_UPDATED_TEMPLATE'), { dateOfUpdate: day, modifierName });
};

/** Above the sheet: which list is shown, and what can be done to it as a whole. */
export const TemplateBar = ({ list, isBusy, onChoose, onEdit, onDelete }: Props) => (
  <View style={styles.bar}>
    <View style={styles.row}>
      <Touchable onPress={onChoose} style={styles.pill}>
        <Icon path={mdiChevronDown} color={colors.white} />
        <Text numberOfLines={2} style={styles.name}>
          {list.name || t('Calendar.PLACEHOLDER_TEXT')}
        </Text>
        {list.isSharedWithOtherUsers && <ColorfulSvg.Share width={18} height={18} fill={colors.white} />}
      </Touchable>
      <IconButton
        path={mdiPencil}
        size={22}
        color={colors.white}
        accessibilityLabel={t(`TrainingDiary.PACKING_LIST.${list.isEditable ? 'EDIT' : 'CREATE'}_LIST_TEMPLATE`)}
        disabled={isBusy}
        onPress={onEdit}
      />
      {list.isDeletable && (
        <Touchable
          accessibilityLabel={`${t('Calendar.DELETE')} ${list.name}`}
          disabled={isBusy}
          onPress={onDelete}
          style={styles.delete}
        >
          {/* Red alone is hard to see on the dark green. */}
          <View style={styles.deleteGround}>
            <Icon path={mdiClose} size={18} color={colors.red} />
          </View>
        </Touchable>
      )}
    </View>
    {list.modificationsInfo && <Text style={styles.lastChange}>{lastChangeOf(list.modificationsInfo)}</Text>}
  </View>
);

const styles = StyleSheet.create({
  bar: { gap: space.small, paddingHorizontal: space.large, paddingTop: space.small, paddingBottom: space.large },
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    flex: 1,
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    marginRight: space.xSmall,
    paddingVertical: space.xSmall,
    paddingLeft: space.medium,
    paddingRight: space.large,
    borderRadius: radius.pill,
    backgroundColor: colors.white20,
  },
  name: { ...text.subtitle, flex: 1, color: colors.white },
  delete: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  deleteGround: { padding: 3, borderRadius: radius.pill, backgroundColor: colors.white },
  lastChange: { ...text.caption, marginLeft: space.large, color: colors.white },
});
