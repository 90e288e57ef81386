import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObservableValue } from '@/components/hooks/useObservableValue';
import { useValue } from '@/components/inputs/form';
import { LoadingScreen, UploadingProgressIndicator } from '@/components/screen-states';
import type { UserProfile } from '@/core/api';
import type { ObservableValue } from '@/core/events';
import { t } from '@/core/i18n';
import { UserRole } from '@/core/settings';
import type { TransferProgress } from '@/core/transfer';
import { useAppSelector } from '@/state/hooks';
import { getFullProfile } from '@/state/profile';
import { ProfileHeader } from '../ProfileHeader';
import { ProfileScrollView } from '../ProfileScrollView';
import { trainerProfileStyles } from '../trainerProfileStyles';
import type { Fields, ProfileForm } from './profileValues';
import { useFieldPlaces } from './useFieldPlaces';
import { type Editor, useProfileEditor } from './useProfileEditor';

type Props = { fields: Fields; logTag: string; children(editor: Editor): ReactNode };

/** The editor of both roles: the header with the two pictures, the given fields, and the save. */
export const ProfileEditor = (props: Props) => {
  const [profile, setProfile] = useState<UserProfile | null>(null);
  // Follows the store no longer than it must: a change there would draw every field anew.
  const found = useAppSelector((state) => profile ?? getFullProfile(state));
  if (!profile && found) setProfile(found);
  return profile ? <OpenEditor {...props} profile={profile} /> : <LoadingScreen />;
};

const OpenEditor = ({ fields, logTag, profile, children }: Props & { profile: UserProfile }) => {
  const { scrollView, page, places } = useFieldPlaces();
  const { editor, save, isSaving, progress } = useProfileEditor({ fields, profile, places, logTag });
  return (
    <CoverWhileSaving isSaving={isSaving} progress={progress}>
      <ProfileScrollView ref={scrollView}>
        <View ref={page} collapsable={false}>
          <EditorHeader form={editor.form} isTrainerProfile={profile.type === UserRole.TRAINER} onSave={save} />
          <View style={trainerProfileStyles.cards}>{children(editor)}</View>
        </View>
      </ProfileScrollView>
    </CoverWhileSaving>
  );
};

type CoverProps = PropsWithChildren<{
  isSaving: ObservableValue<boolean>;
  progress: ObservableValue<TransferProgress | null>;
}>;

const CoverWhileSaving = ({ isSaving, progress, children }: CoverProps) => {
  const isBusy = useObservableValue(isSaving);
  const isLoading = useAppSelector((state) => state.profile.loading);
  const progressData = useObservableValue(progress);
  const isCovered = isBusy || isLoading;
  return (
    <>
      {/* Hidden while it is saved, the form shows again as its screen closes. Without a lasting view its content would
          move then, which can end an Android app. */}
      <View collapsable={false} aria-hidden={isCovered} style={styles.form}>
        {children}
      </View>
      {isCovered && (
        <View style={StyleSheet.absoluteFill}>
          {progressData ? (
            <UploadingProgressIndicator headerText={t('Profile.UPLOADING_FILES')} progressData={progressData} />
          ) : (
            <LoadingScreen />
          )}
        </View>
      )}
    </>
  );
};

type HeaderProps = { form: ProfileForm; isTrainerProfile: boolean; onSave: () => void };

const EditorHeader = ({ form, isTrainerProfile, onSave }: HeaderProps) => (
  <ProfileHeader
    isEditMode
    isTrainerProfile={isTrainerProfile}
    avatarImageSource={useValue(form, 'photo')}
    coverImageSource={useValue(form, 'headerPhoto')}
    onAvatarImageChange={(photo) => form.setValue('photo', photo)}
    onCoverImageChange={(photo) => form.setValue('headerPhoto', photo)}
    onSaveProfile={onSave}
  />
);

const styles = StyleSheet.create({ form: { flex: 1 } });
