import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { drawScreen } from '@/components/testWindow';
import { serve } from '@/core/api/testServer';
import { NavigationService, navigationRef } from '@/navigator/NavigationService';
import type { RouteParams } from '@/navigator/routeParams';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { loadMyHorses } from '@/state/training-diary';
import EditHorse from './EditHorse';

const Stack = createNativeStackNavigator<RouteParams>();

const allowedActions = { updateHorse: true };
const horses = [
  { id: 'saga', name: 'Saga', weight: '560', gender: 7, birthDate: null, allowedActions },
  { id: 'bella', name: 'Bella', weight: '410', gender: 2, allowedActions },
];

const open = (
  params: RouteParams['EditHorse'],
  store = createStore(),
  newest: Promise<object[]> | object[] = horses,
) => {
  const asked = serve(async ({ path }) => {
    if (path.endsWith('/my')) return { body: await newest };
    return { body: { breeds: [], disciplines: [], colours: [], horseDailyFeeds: [], scheduledReminders: [] } };
  });
  saveStore(store);
  drawScreen(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ routes: [{ name: 'TrainingDiaryHome' }, { name: 'EditHorse', params }] }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="TrainingDiaryHome">{() => null}</Stack.Screen>
        <Stack.Screen name="EditHorse" component={EditHorse} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  return () => asked.filter(({ method }) => method !== 'GET');
};

it('fetches a horse that the store lacks, saves it once for two presses, and leaves the next step to its caller', async () => {
  const onExitSavingHorse = jest.fn();
  const reloadAnalyses = jest.fn();
  const stop = AnalysesListDataSource.addInvalidatedListener(reloadAnalyses);
  const writes = open({ horseId: 'saga', dontPeformNavigationOnSave: true, onExitSavingHorse });
  await screen.findByDisplayValue('560');
  fireEvent.click(screen.getByLabelText('Clear, Weight'));
  const save = screen.getByText('Save');
  act(() => {
    save.click();
    save.click();
  });
  await waitFor(() => expect(onExitSavingHorse).toHaveBeenCalledWith(horses[0]));
  expect(writes().map(({ target, body }) => [target, body])).toEqual([
    [
      '/trainingDiary/horses?horseId=saga',
      { name: 'Saga', birthDate: null, weight: null, gender: 0, isFavourite: false },
    ],
  ]);
  expect(NavigationService.activeRouteName).toBe('EditHorse');
  // They show the horse's name.
  expect(reloadAnalyses).toHaveBeenCalledTimes(1);
  stop();
});

it('takes over what others have changed since the horses were loaded, and leaves what was typed meanwhile', async () => {
  const store = createStore();
  serve(() => ({ body: horses }));
  await store.dispatch(loadMyHorses());
  let answer = (_: object[]) => {};
  const writes = open({ horseId: 'saga' }, store, new Promise((resolve) => (answer = resolve)));
  fireEvent.change(await screen.findByDisplayValue('Saga'), { target: { value: 'Saga of Norrby' } });
  answer([{ ...horses[0], name: 'Theirs', weight: '601' }]);
  await screen.findByDisplayValue('601');
  expect(screen.queryByText('Name is required')).toBeNull();
  fireEvent.click(screen.getByText('Save'));
  await waitFor(() => expect(writes()).toMatchObject([{ body: { name: 'Saga of Norrby', weight: '601' } }]));
});

it('offers no form for a horse that nobody knows', async () => {
  open({ horseId: 'gone' });
  await screen.findByText('Try again');
  expect(screen.queryByText('Save')).toBeNull();
});

it('takes no blanks for a name', async () => {
  const writes = open({ horseId: 'saga' });
  fireEvent.change(await screen.findByDisplayValue('Saga'), { target: { value: '  ' } });
  fireEvent.click(screen.getByText('Save'));
  await screen.findByText('Name is required');
  expect(writes()).toEqual([]);
});

it("asks about one horse's changes before it shows another, and never carries them over", async () => {
  const writes = open({ horseId: 'saga' });
  fireEvent.change(await screen.findByDisplayValue('560'), { target: { value: '575' } });
  const openBellaAnd = async (answer: string) => {
    act(() => NavigationService.navigate('EditHorse', { horseId: 'bella' }));
    fireEvent.click(within(await screen.findByRole('dialog')).getByRole('button', { name: answer }));
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  };

  await openBellaAnd('Close');
  expect(screen.queryByDisplayValue('575')).not.toBeNull();
  expect(NavigationService.activeRouteParams).toEqual({ horseId: 'saga' });
  await openBellaAnd('Save');
  await screen.findByDisplayValue('410');
  expect(writes()).toMatchObject([{ target: '/trainingDiary/horses?horseId=saga', body: { weight: '575' } }]);

  act(() => NavigationService.navigate('EditHorse', { horseId: null }));
  await screen.findByText('Cancel');
  expect(screen.queryByDisplayValue('410')).toBeNull();
});
