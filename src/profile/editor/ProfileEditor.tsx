import { type PropsWithChildren, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { LoadingScreen, UploadingProgressIndicator } from '@/components/screen-states';
import type { UserProfile } from '@/core/api';
import { t } from '@/core/i18n';
import { UserRole } from '@/core/settings';
import { useAppSelector } from '@/state/hooks';
import { getFullProfile } from '@/state/profile';
import { ProfileHeader } from '../ProfileHeader';
import { ProfileScrollView } from '../ProfileScrollView';
import { trainerProfileStyles } from '../trainerProfileStyles';
import { EmailCheckContext, FormContext, RoomBelowContext, useForm, useValue } from './formContext';
import type { FieldName, Fields } from './profileValues';
import { useProfileEditor } from './useProfileEditor';

type Props = PropsWithChildren<{ fields: Fields; logTag: string }>;

/** The editor of both roles: the header with the two pictures, the given fields, and the save. */
export const ProfileEditor = (props: Props) => {
  const stored = useAppSelector(getFullProfile);
  const [profile, setProfile] = useState(stored);
  if (!profile && stored) setProfile(stored);
  return profile ? <OpenEditor {...props} profile={profile} /> : <LoadingScreen />;
};

/** Stays free above a field that is brought into view. */
const ROOM_ABOVE = 140;
const LEAST_ROOM_ABOVE = 20;

const OpenEditor = ({ fields, logTag, profile, children }: Props & { profile: UserProfile }) => {
  const scrollView = useRef<ScrollView>(null);
  const page = useRef<View>(null);

  const scrollTo = (name: FieldName, roomAbove: number, animated: boolean) => {
    if (!page.current) return;
    form.places.get(name)?.measureLayout(page.current, (_x, y) => {
      scrollView.current?.scrollTo({ y: Math.max(0, y - roomAbove), animated });
    });
  };
  // The save button stands at the top, and the field that stops the save may be far below.
  const onRefused = (name: FieldName) => scrollTo(name, ROOM_ABOVE, true);
  // At once: half way there, an arriving keyboard would find the field too low and stop it right above itself.
  const makeRoomBelow = (name: FieldName) => scrollTo(name, LEAST_ROOM_ABOVE, false);

  const { form, emailCheck, isSaving, progress, save } = useProfileEditor({ fields, profile, logTag, onRefused });
  const isCovered = useAppSelector((state) => state.profile.loading) || isSaving;

  return (
    <FormContext value={form}>
      <EmailCheckContext value={emailCheck}>
        {/* Hidden while it is saved, the form shows again as its screen closes. Without a lasting view its content would
            move then, which can end an Android app. */}
        <View collapsable={false} aria-hidden={isCovered} style={styles.form}>
          <ProfileScrollView ref={scrollView}>
            <View ref={page} collapsable={false}>
              <EditorHeader isTrainerProfile={profile.type === UserRole.TRAINER} onSave={save} />
              <RoomBelowContext value={makeRoomBelow}>
                <View style={trainerProfileStyles.cards}>{children}</View>
              </RoomBelowContext>
            </View>
          </ProfileScrollView>
        </View>
        {isCovered && (
          <View style={StyleSheet.absoluteFill}>
            {progress ? (
              <UploadingProgressIndicator headerText={t('Profile.UPLOADING_FILES')} progressData={progress} />
            ) : (
              <LoadingScreen />
            )}
          </View>
        )}
      </EmailCheckContext>
    </FormContext>
  );
};

const EditorHeader = ({ isTrainerProfile, onSave }: { isTrainerProfile: boolean; onSave: () => void }) => {
  const form = useForm();
  return (
    <ProfileHeader
      isEditMode
      isTrainerProfile={isTrainerProfile}
      avatarImageSource={useValue('photo')}
      coverImageSource={useValue('headerPhoto')}
      onAvatarImageChange={(photo) => form.setValue('photo', photo)}
      onCoverImageChange={(photo) => form.setValue('headerPhoto', photo)}
      onSaveProfile={onSave}
    />
  );
};

const styles = StyleSheet.create({ form: { flex: 1 } });
