import { mdiArrowLeft, mdiCalendarTodayOutline, mdiContentSaveOutline, mdiPencilOutline } from '@mdi/js';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateCalendarPicker } from '@/components/dates';
import { radius, space } from '@/components/design';
import { CancelDialog, Dialog } from '@/components/dialogs';
import { Icon } from '@/components/icons/Icon';
import { Input } from '@/components/inputs/Input';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import { type DayKey, dateToYyyyMmDd, yyyyMmDdToDate } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

const ResultType = { CANCEL: 'CANCEL', SAVE: 'SAVE' } as const;

type Edited = { name: string; date: DayKey };
type Props = Edited & { onResolve(result: { type: 'CANCEL' } | { type: 'SAVE'; data: Edited }): void };

export const EditAnalysisModal = ({ onResolve, ...stored }: Props) => {
  const [typedName, setTypedName] = useState(stored.name);
  const [date, setDate] = useState(stored.date);
  const name = typedName.trim();

  const cancel = () => onResolve({ type: ResultType.CANCEL });
  const save = () => {
    if (name) onResolve({ type: ResultType.SAVE, data: { name, date } });
  };

  return (
    <CancelDialog onCancel={cancel}>
      <View style={styles.content}>
        <Dialog.Title text={t('Marnfeld.RESULT.EDIT')} />
        <Field icon={mdiPencilOutline}>
          <Input
            accessibilityLabel={t('Marnfeld.RESULT.NAME')}
            value={typedName}
            onChange={setTypedName}
            onSubmitEditing={save}
            maxLength={40}
            selectTextOnFocus
            selectionColor={colors.tovanikGreen}
            autoCapitalize="sentences"
            returnKeyType="done"
            style={styles.field}
          />
        </Field>
        <Field icon={mdiCalendarTodayOutline}>
          <DateCalendarPicker
            placeholder={t('Marnfeld.RESULT.DATE')}
            value={yyyyMmDdToDate(date)}
            onValueChange={(picked) => picked && setDate(dateToYyyyMmDd(picked))}
            inputStyle={styles.field}
          />
        </Field>
        <View style={styles.buttons}>
          <MarnfeldIconBtn faIcon={mdiArrowLeft} text={t('General.CANCEL')} onPress={cancel} style={styles.cancel} />
          <MarnfeldIconBtn
            faIcon={mdiContentSaveOutline}
            text={t('General.SAVE')}
            onPress={save}
            disabled={!name}
            style={styles.save}
          />
        </View>
      </View>
    </CancelDialog>
  );
};

EditAnalysisModal.ResultType = ResultType;

const Field = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <View style={styles.frame}>
    {children}
    <View style={styles.icon}>
      <Icon path={icon} size={18} color={colors.velor.bodyText} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: space.large, padding: space.xSmall },
  frame: { justifyContent: 'center', borderWidth: 1, borderColor: '#DDDDDD', borderRadius: radius.small },
  field: { height: 48, paddingLeft: space.medium, paddingRight: 44, borderBottomWidth: 0 },
  icon: { position: 'absolute', right: space.medium, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: space.medium, marginTop: space.small },
  cancel: { flex: 1, backgroundColor: colors.velor.gray },
  save: { flex: 1 },
});
