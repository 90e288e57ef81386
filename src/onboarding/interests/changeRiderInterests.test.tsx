import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { drawScreen } from '@/components/testWindow';
import { serve, settle } from '@/core/api/testServer';
import { createStore } from '@/state/store';
import ChangeRiderInterests from './ChangeRiderInterests';

const mockClose = jest.fn();
jest.mock('@/components/hooks/useCloseScreen', () => ({ useCloseScreen: () => mockClose }));
afterEach(() => mockClose.mockClear());

type Navigation = ComponentProps<typeof ChangeRiderInterests>['navigation'];

const catalogue = [
  { id: 1, displayName: 'Dressage', showInRegistration: true },
  { id: 2, displayName: 'Jumping', showInRegistration: true },
  { id: 3, displayName: 'Staff only', showInRegistration: false },
];

const UntilLeft = ({ navigation }: { navigation: Navigation }) => {
  const [isLeft, setLeft] = useState(false);
  jest.mocked(navigation.goBack).mockImplementation(() => setLeft(true));
  return !isLeft && <ChangeRiderInterests navigation={navigation} />;
};

const open = async (level: string | null, saveStatus = 200, interests: unknown[] = [3, 1]) => {
  const profile = { id: 'r', type: 'Rider', interests, level };
  const asked = serve(({ path, method }) => {
    if (path === '/interests') return { body: catalogue };
    return method === 'GET' ? { body: profile } : { status: saveStatus, body: { level: 'advanced' } };
  });
  const store = createStore();
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: profile });
  const navigation: Partial<Navigation> = { goBack: jest.fn() };
  drawScreen(<UntilLeft navigation={navigation as Navigation} />, store);
  await screen.findByText('Jumping');
  // The questions tell their preselection right after they are shown.
  await act(settle);
  const save = () => fireEvent.click(screen.getByText('Save'));
  const saved = () => asked.filter(({ method }) => method === 'PUT').map(({ body }) => body);
  return { save, saved, profileError: () => store.getState().profile.error };
};

it.each([
  ['ids', [3, 1]],
  ['records', [{ id: 3 }, { id: 1 }]],
])(
  'asks for a level, then saves the ids of interests that came as %s, hidden ones included, once for two presses',
  async (_, interests) => {
    const { save, saved } = await open(null, 200, interests);
    save();
    expect(screen.getByRole('alert').textContent).toBe('Please choose your level');
    fireEvent.click(screen.getByText('Advanced'));
    expect(screen.queryByRole('alert')).toBeNull();
    fireEvent.click(screen.getByText('Jumping'));
    fireEvent.click(screen.getByText('Dressage'));
    act(() => {
      save();
      save();
    });
    await waitFor(() => expect(mockClose).toHaveBeenCalledTimes(1));
    expect(saved()).toEqual([
      { interests: [3, 2], level: 'advanced', onboarded: true, hasPassedOnboardingQuestionary: true },
    ]);
  },
);

it('offers another try when the interests could not be loaded', async () => {
  let status = 500;
  serve(() => ({ status, body: catalogue }));
  const navigation: Partial<Navigation> = { goBack: jest.fn() };
  drawScreen(<ChangeRiderInterests navigation={navigation as Navigation} />, createStore());
  await screen.findByText('Server error');
  status = 200;
  fireEvent.click(screen.getByText('Try again'));
  await screen.findByText('Jumping');
});

it('stays and says so when saving has failed', async () => {
  const { save } = await open('advanced', 500);
  save();
  await screen.findByText('An unexpected error occurred.');
  expect(mockClose).not.toHaveBeenCalled();
});

it('offers the choice again when saving fails after the screen was left, and leaves the profile usable', async () => {
  const { save, saved, profileError } = await open('advanced', 500);
  save();
  fireEvent.click(screen.getByText('Cancel'));
  fireEvent.click(await screen.findByText('Try again'));
  await waitFor(() => expect(saved()).toHaveLength(2));
  expect(saved()[1]).toEqual(saved()[0]);
  await waitFor(() => expect(profileError()).toBeNull());
});
