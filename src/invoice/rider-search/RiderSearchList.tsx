import { useCallback, useEffect, useRef } from 'react';
import { answerAndClose } from '@/components/answerAndClose';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { UsersSearchForm } from '@/components/user-search';
import type { FoundUser, SearchField } from '@/core/api';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { resetSearchUsers, searchUsers } from '@/state/dashboard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

export default function RiderSearchList({ navigation, route }: ScreenProps<'RiderSearchList'>) {
  const { handleSelectedRider } = route.params;
  const { riders, isLoading, search, reset } = useRiderSearch();
  const select = useCallback(
    (rider: FoundUser) => answerAndClose(navigation, () => handleSelectedRider(rider)),
    [navigation, handleSelectedRider],
  );
  return (
    <UsersSearchForm
      usersSearchResult={riders}
      isLoading={isLoading}
      onSearch={search}
      onClearSearchResult={reset}
      onSelectUser={select}
    />
  );
}

const useRiderSearch = () => {
  const dispatch = useAppDispatch();
  const entry = useAppSelector((state) => state.premiumTrainerCrm.searchUsers);
  const awaited = useRef<Promise<unknown>>(undefined);

  const reset = useCallback(() => {
    awaited.current = undefined;
    dispatch(resetSearchUsers());
  }, [dispatch]);
  useEffect(() => reset, [reset]);

  const search = (searchField: SearchField, searchTerm: string) => {
    const request = dispatch(searchUsers(searchField, searchTerm));
    awaited.current = request;
    request
      .catch(async () => {
        if (awaited.current !== request) return;
        reset();
        await promiseDialog(ErrorDialog);
      })
      .catch(logUnhandled('RiderSearchList'));
  };

  return { riders: entry?.data, isLoading: entry?.loading ?? false, search, reset };
};
