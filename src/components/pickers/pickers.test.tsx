import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { TestWindow } from '@/components/testWindow';
import { HorsePicker, type HorsePickerProps } from './HorsePicker';
import Languages from './Languages';
import { LanguagesCard } from './LanguagesCard';
import { Picker } from './Picker';
import { ProfileLanguages } from './ProfileLanguages';
import TrainingDurationsList from './TrainingDurationsList';
import { languagesOf } from './trainerLanguages';

const show = (element: ReactElement) => render(element, { wrapper: TestWindow }).rerender;
const press = (role: string, name: string | RegExp) => fireEvent.click(screen.getByRole(role, { name }));

describe('a picker', () => {
  const items = [
    { id: '0', name: 'On time' },
    { id: 0, name: 'Never' },
    { id: 'day', name: 'One day' },
  ];

  it('chooses the first item when it is opened empty, and reports empty ids as no choice', () => {
    const onValueChange = jest.fn();
    show(<Picker items={items} placeholder="Reminder" onValueChange={onValueChange} />);
    press('button', /^Reminder/);
    press('radio', 'One day');
    press('radio', 'Never');
    expect(onValueChange.mock.calls).toEqual([[items[0]], [items[2]], [null]]);
  });

  it('reports nothing when it is opened with a value', () => {
    const onValueChange = jest.fn();
    show(<Picker value={items[2]} items={items} placeholder="Reminder" onValueChange={onValueChange} />);
    press('button', /^Reminder/);
    expect(screen.getByRole('radio', { name: 'One day' }).getAttribute('aria-checked')).toBe('true');
    press('button', 'OK');
    expect(onValueChange).not.toHaveBeenCalled();
  });
});

describe('the choice of a horse', () => {
  const horse = (id: string, isFavourite = false) => ({ id, name: id, isFavourite });
  const onHorseChange = jest.fn();
  const picker = (props: Partial<HorsePickerProps>) => <HorsePicker onHorseChange={onHorseChange} {...props} />;
  beforeEach(() => onHorseChange.mockReset());

  it.each([
    ['the favourite', [horse('A'), horse('B', true)], [['B']]],
    ['the first without a favourite', [horse('A'), horse('B')], [['A']]],
    ['none of none', [], []],
  ])('takes %s as soon as the horses are there, and again when they were reloaded', (_, horses, calls) => {
    const redraw = show(picker({ loading: true }));
    redraw(picker({ horses }));
    redraw(picker({ horses: [...horses] }));
    expect(onHorseChange.mock.calls).toEqual(calls);
    redraw(picker({ loading: true }));
    redraw(picker({ horses }));
    expect(onHorseChange.mock.calls).toEqual([...calls, ...calls]);
  });

  it.each([
    ['the favourite', [horse('B'), horse('C', true)], [['C']]],
    ['none', [], [[undefined]]],
    ['the same', [horse('A'), horse('C', true)], []],
  ])('takes %s of those that are left when they are reloaded', (_, left, calls) => {
    const chosen = { selectedHorseId: 'A', choosesFavourite: false };
    const redraw = show(picker({ ...chosen, horses: [horse('A', true), horse('B')] }));
    redraw(picker({ ...chosen, horses: left }));
    expect(onHorseChange.mock.calls).toEqual(calls);
  });

  it('reports no horse only when one was chosen', () => {
    const redraw = show(picker({ error: 'Server error', selectedHorseId: 'A' }));
    press('button', 'Delete, Horse');
    expect(onHorseChange.mock.calls).toEqual([[undefined]]);
    redraw(picker({ error: 'Server error' }));
    press('button', 'Delete, Horse');
    press('button', 'Horse');
    expect(onHorseChange).toHaveBeenCalledTimes(1);
  });
});

it.each([
  [<LanguagesCard key="card" languages={[1, 2, 3, 4, 5, 6, 7]} />, '+2'],
  [<ProfileLanguages key="profile" languages={[1, 2, 3, 4, 5, 6, 7]} />, '+6'],
])('lists all languages behind the marker', (strip, marker) => {
  show(strip);
  fireEvent.click(screen.getByText(marker));
  expect(languagesOf([1, 2, 3, 4, 5, 6, 7]).filter(({ language }) => !screen.queryByText(language))).toEqual([]);
});

it('marks no more languages than there are', () => {
  show(
    <>
      <LanguagesCard languages={[1, 2, 3, 4, 5]} />
      <ProfileLanguages languages={[1]} />
    </>,
  );
  expect(screen.queryByText(/^\+/)).toBeNull();
});

describe('the screens with several choices', () => {
  const goBack = jest.fn();
  const navigation = { goBack, isFocused: () => goBack.mock.calls.length === 0 };
  beforeEach(() => navigation.goBack.mockReset());

  it('hands the languages back in the order in which they were chosen, and goes back once', () => {
    const onLanguagesChange = jest.fn();
    show(<Languages navigation={navigation} route={{ params: { languages: [3, 13], onLanguagesChange } }} />);
    press('checkbox', 'Dansk');
    press('checkbox', 'English');
    expect(onLanguagesChange).not.toHaveBeenCalled();
    press('button', 'Done');
    press('button', 'Done');
    expect(onLanguagesChange.mock.calls).toEqual([[[13, 1]]]);
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });

  it('never hands back an empty list of session lengths', () => {
    const onTrainingDurationsChange = jest.fn();
    const params = { trainingDurations: [60], onTrainingDurationsChange };
    show(<TrainingDurationsList navigation={navigation} route={{ params }} />);
    press('checkbox', '60 min');
    expect(screen.queryByText('At least one length needs to be selected')).not.toBeNull();
    press('button', 'Settings');
    expect(navigation.goBack).not.toHaveBeenCalled();
    for (const length of ['30 min', '90 min']) press('checkbox', length);
    press('button', 'Settings');
    press('button', 'Settings');
    expect(onTrainingDurationsChange.mock.calls).toEqual([[[60, 30, 90]]]);
  });
});
