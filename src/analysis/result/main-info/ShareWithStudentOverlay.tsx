import { useState } from 'react';
import { SectionList, StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { UserAvatarImage } from '@/components/images';
import type { FoundUser } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { PhotoRow } from '../../pick-lists/PhotoRow';
import { StudentSearchInput } from '../../pick-lists/StudentSearchInput';
import { EmptyListText, PickOverlay, pickListContent } from './PickOverlay';
import { useStudentSearch } from './useStudentSearch';

const ResultType = { CANCEL: 'CANCEL', SELECT: 'SELECT' } as const;

type Props = {
  sharedWithUser?: { id: string } | null;
  onResolve(result: { type: 'CANCEL' } | { type: 'SELECT'; user: FoundUser }): void;
};

export const ShareWithStudentOverlay = ({ sharedWithUser, onResolve }: Props) => {
  const cancel = () => onResolve({ type: ResultType.CANCEL });
  const { students, found, isExecuting, onChangeText } = useStudentSearch(cancel);
  const [isTitleCollapsed, setTitleCollapsed] = useState(false);
  const emptyText = found ? t('Marnfeld.SHARE_ACCESS.NO_USERS') : students && t('Marnfeld.SHARE_ACCESS.NO_STUDENTS');

  return (
    <PickOverlay
      title={t('Marnfeld.SHARE_ACCESS.TITLE')}
      message={t('Marnfeld.SHARE_ACCESS.SUBTITLE')}
      isTitleCollapsed={isTitleCollapsed}
      aboveList={
        <StudentSearchInput onChangeText={onChangeText} isSearching={isExecuting} onFocusChange={setTitleCollapsed} />
      }
      onCancel={cancel}
    >
      <SectionList
        sections={toSections(found ?? students ?? [], students ?? [])}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section }) => (
          <Text accessibilityRole="header" style={styles.section}>
            {section.title}
          </Text>
        )}
        renderItem={({ item: user }) => (
          <PhotoRow
            look="choice"
            photoElement={<UserAvatarImage photo={user.photoAltSizes} size={35} />}
            name={user.name}
            detail={user.email}
            chosenText={user.id === sharedWithUser?.id ? t('Marnfeld.SHARE_ACCESS.SENT') : undefined}
            onPress={() => onResolve({ type: ResultType.SELECT, user })}
          />
        )}
        ListEmptyComponent={emptyText ? <EmptyListText>{emptyText}</EmptyListText> : null}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={pickListContent}
      />
    </PickOverlay>
  );
};

ShareWithStudentOverlay.ResultType = ResultType;

const toSections = (users: FoundUser[], students: FoundUser[]) => {
  const studentIds = new Set(students.map(({ id }) => id));
  return [
    {
      key: 'students',
      title: t('Marnfeld.SHARE_ACCESS.MY_STUDENTS'),
      data: users.filter(({ id }) => studentIds.has(id)),
    },
    { key: 'others', title: t('Marnfeld.SHARE_ACCESS.ALL_USERS'), data: users.filter(({ id }) => !studentIds.has(id)) },
  ].filter(({ data }) => data.length > 0);
};

const styles = StyleSheet.create({
  section: { ...text.label, marginTop: space.large, fontFamily: font.BOLD, color: colors.velor.bodyText },
});
