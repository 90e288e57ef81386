import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { useTrackEvent } from '@/components/hooks';
import { LabelText } from '@/components/inputs';
import { useFormPart } from '@/components/inputs/form';
import { Row } from '@/components/layout';
import { withHorseCreationParams } from '@/components/searchable-list';
import type { HorseCreationParameters } from '@/core/api';
import { t } from '@/core/i18n';
import { size } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { allInvalidFieldsAreTouched, type HorseForm } from '../horseForm';
import { SaveButtons } from '../SaveButtons';
import { BirthDateField, FavouriteField, GenderField, NotesField, PickField, TextField } from './horseFields';
import { ScheduledReminders } from './ScheduledReminders';

const TEXTS = 'TrainingDiary.HORSE_DATA.HORSE_INFO_TAB';

type Props = {
  /** None for a new horse. */
  horseId: string | undefined;
  form: HorseForm;
  canSetFavouriteHorse: boolean;
  allowedToEditHorse: boolean;
  onSave: () => void;
  onDeletePressed: () => void;
};

const HorseInfo = (props: Props & HorseCreationParameters) => {
  const { horseId, form, canSetFavouriteHorse, allowedToEditHorse, breeds, disciplines, colours } = props;
  const field = { form, isReadOnly: !allowedToEditHorse };
  const { longName, name } = form.getValues();

  return (
    <View style={styles.rows}>
      <Row style={styles.pair}>
        <TextField
          {...field}
          name="longName"
          event="name"
          label="TrainingDiary.HORSE_NAME_PLACEHOLDER"
          autoCapitalize="words"
          // Not again after a failed save: the keyboard would open over the message.
          autoFocus={!horseId && !longName && !name}
        />
        <TextField
          {...field}
          name="name"
          event="stable_name"
          label={`${TEXTS}.STABLE_NAME_LABEL`}
          autoCapitalize="words"
        />
      </Row>
      <Row style={[styles.pair, size.isSmall && styles.stacked]}>
        <PickField
          {...field}
          name="breedId"
          event="breed"
          label={`${TEXTS}.BREED_LABEL`}
          items={breeds}
          screen="HorseBreedSelect"
        />
        <BirthDateField {...field} />
      </Row>
      <Row style={styles.pair}>
        <TextField {...field} name="height" event="height" label={`${TEXTS}.HEIGHT_LABEL`} />
        <TextField {...field} name="weight" event="weight" label={`${TEXTS}.WEIGHT_LABEL`} />
      </Row>
      <Row style={styles.pair}>
        <PickField
          {...field}
          name="disciplineId"
          event="discipline"
          label={`${TEXTS}.DISCIPLINE_LABEL`}
          items={disciplines}
          screen="HorseDisciplineSelect"
        />
        <PickField
          {...field}
          name="colourId"
          event="colour"
          label={`${TEXTS}.COLOUR_LABEL`}
          items={colours}
          screen="HorseColourSelect"
        />
      </Row>
      <GenderField {...field} />
      {canSetFavouriteHorse && allowedToEditHorse && <FavouriteField {...field} />}
      {horseId && <ScheduledReminders horseId={horseId} />}
      <View style={styles.health}>
        <LabelText text={t(`${TEXTS}.HEALTH_DATA_LABEL`)} />
        <TextField
          {...field}
          name="temperature"
          event="temperature"
          label={`${TEXTS}.TEMPERATURE_LABEL`}
          question={`${TEXTS}.TEMPERATURE_PLACEHOLDER`}
          autoCapitalize="words"
        />
        <TextField
          {...field}
          name="heartRate"
          event="heart_rate"
          label={`${TEXTS}.HEART_RATE_LABEL`}
          question={`${TEXTS}.HEART_RATE_PLACEHOLDER`}
          autoCapitalize="words"
        />
      </View>
      <NotesField {...field} />
      {allowedToEditHorse && <Buttons {...props} />}
    </View>
  );
};

export const HorseInfoTab = withHorseCreationParams<Props>(HorseInfo, true);

const Buttons = ({ horseId, form, onSave, onDeletePressed }: Props) => {
  const track = useTrackEvent();
  const remove = () => {
    track('delete_click');
    onDeletePressed();
  };
  const cancel = () => {
    track('cancel_click');
    NavigationShortcuts.diary.home();
  };
  const save = () => {
    track('save_click');
    onSave();
  };
  return (
    <SaveButtons
      otherText={t(horseId ? 'General.DELETE' : 'General.CANCEL')}
      onOther={horseId ? remove : cancel}
      onSave={save}
      isSaveDisabled={useFormPart(form, () => allInvalidFieldsAreTouched(form))}
    />
  );
};

const styles = StyleSheet.create({
  rows: { gap: 28, paddingTop: space.small },
  pair: { gap: 20 },
  stacked: { flexDirection: 'column', alignItems: 'stretch', gap: 28 },
  health: { gap: space.large },
});
