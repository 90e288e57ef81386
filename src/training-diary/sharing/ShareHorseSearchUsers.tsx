import { useCallback, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { answerAndClose } from '@/components/answerAndClose';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { useThrottledCallback } from '@/components/hooks';
import { UsersSearchForm } from '@/components/user-search';
import { type FoundUser, getSearchUsersByField, SearchField } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import type { ScreenProps } from '@/navigator/routeParams';
import { InviteOption } from './InviteOption';

const inviteOptions: Partial<Record<SearchField, InviteOption>> = {
  [SearchField.EMAIL]: InviteOption.EMAIL,
  [SearchField.PHONE]: InviteOption.PHONE,
};

export default function ShareHorseSearchUsers({ navigation, route }: ScreenProps<'ShareHorseSearchUsers'>) {
  const { onSelectUser, onInviteUser } = route.params;
  const { users, isLoading, lastSearch, search, clear } = useUserSearch();

  const select = useCallback(
    (user: FoundUser) => answerAndClose(navigation, () => onSelectUser(user)),
    [navigation, onSelectUser],
  );
  const invite = () => {
    if (!navigation.isFocused()) return;
    trackDiaryEvent('d_horse_share_horse_invite_send_button_click');
    navigation.goBack();
    onInviteUser(lastSearch && inviteOptions[lastSearch.searchField], lastSearch?.searchTerm);
  };

  return (
    <UsersSearchForm
      usersSearchResult={users}
      isLoading={isLoading}
      onSearch={search}
      onClearSearchResult={clear}
      onSelectUser={select}
      renderNoResults={() => <NoSearchResults />}
      renderFooter={() => (
        <Btn text={t('TrainingDiary.SHARE_HORSE.SEND_INVITATION')} onPress={invite} style={styles.invite} />
      )}
    />
  );
}

const NoSearchResults = () => <Text style={styles.nobody}>{t('TrainingDiary.SHARE_HORSE.USER_NOT_FOUND')}</Text>;

type Search = { searchField: SearchField; searchTerm: string };

const useUserSearch = () => {
  const [users, setUsers] = useState<FoundUser[]>();
  const [isLoading, setLoading] = useState(false);
  const [lastSearch, setLastSearch] = useState<Search>();
  const awaited = useRef<Search>(undefined);

  const run = (searchField: SearchField, searchTerm: string) => {
    const started = { searchField, searchTerm };
    awaited.current = started;
    setLastSearch(started);
    setLoading(true);
    getSearchUsersByField(searchField, searchTerm)
      .then((answer) => awaited.current === started && setUsers(answer.users))
      .catch(logUnhandled('ShareHorseSearchUsers'))
      .finally(() => awaited.current === started && setLoading(false));
  };
  const clear = () => {
    awaited.current = undefined;
    setUsers(undefined);
    setLoading(false);
  };

  return { users, isLoading, lastSearch, search: useThrottledCallback(run, [], { wait: 500 }), clear };
};

const styles = StyleSheet.create({
  invite: { width: 'auto', marginTop: space.large, marginHorizontal: space.large },
  nobody: {
    ...text.body,
    marginTop: space.large,
    marginHorizontal: space.large,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
