import { fireEvent, render, screen } from '@testing-library/react';
import { drawScreen, TestWindow } from '@/components/testWindow';
import { startTestServer } from '@/core/api/testServer';
import { attribution } from '@/platform/attribution';
import { createStore } from '@/state/store';
import { BaseSearchableListScreen } from './BaseSearchableListScreen';
import HorseDisciplineSelect from './HorseDisciplineSelect';
import { type ListEntry, queryOf, sectionsOf } from './listSections';
import SearchScreen from './SearchScreen';
import { findItems } from './searchItem';

const entries = (names: string[]): ListEntry[] => names.map((name, id) => ({ id, name }));
const oneSection = (data: readonly ListEntry[]) =>
  data.length > 0 ? [{ categoryTitle: 'All', data, showMoreLessEnabled: true }] : [];

/** Focused until it is told to go back. */
const createNavigation = () => {
  let isFocused = true;
  return {
    isFocused: () => isFocused,
    goBack: jest.fn(() => {
      isFocused = false;
    }),
  };
};

describe('the search in a list with sections', () => {
  const find = (typed: string, names: string[]) =>
    sectionsOf(entries(names), oneSection, { query: queryOf(typed), isShortened: true })
      .flatMap(({ data }) => data)
      .map(({ name }) => name);

  it.each([
    [' ara ', ['Arabian', 'Quarab', 'ARAB'], ['Arabian', 'ARAB']],
    ['e', ['Élite', 'Exmoor'], ['Exmoor']],
    ['   ', ['Arabian', 'Quarab'], ['Arabian', 'Quarab']],
  ])('finds for %p of %p only %p', (typed, names, found) => expect(find(typed, names)).toEqual(found));

  it('shortens the first section only while nothing is searched', () => {
    const names = Array.from({ length: 20 }, (_, index) => `Breed ${index}`);
    expect([find('', names).length, find('breed', names).length]).toEqual([8, 20]);
  });
});

describe('the screen of a list with sections', () => {
  it('reports the first of two quick presses, counts both, and shows more on demand', () => {
    const events = jest.spyOn(attribution, 'logEvent').mockImplementation();
    const navigation = createNavigation();
    const onItemSelect = jest.fn();
    const { unmount } = render(
      <BaseSearchableListScreen
        navigation={navigation}
        route={{ params: { selectedItemId: 1, onItemSelect } }}
        analyticsPrefix="d_breeds"
        headerTitle="Breeds"
        emptyListTitle="No breed found"
        items={entries(Array.from({ length: 10 }, (_, index) => `Breed ${index}`))}
        getListSections={oneSection}
        showMoreLessEnabled
      />,
      { wrapper: TestWindow },
    );
    expect(screen.queryByText('Breed 9')).toBeNull();
    fireEvent.click(screen.getByText('Show more'));
    expect(screen.queryByText('Breed 9')).not.toBeNull();

    fireEvent.change(screen.getByRole('textbox'), { target: { value: 'x' } });
    expect(screen.queryByText('No breed found')).not.toBeNull();
    fireEvent.change(screen.getByRole('textbox'), { target: { value: '' } });

    fireEvent.click(screen.getByText('Breed 1'));
    fireEvent.click(screen.getByText('Breed 2'));
    unmount();
    expect(onItemSelect.mock.calls).toEqual([[1]]);
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
    expect(events.mock.calls.flat()).toEqual([
      'd_breeds_load',
      'd_breeds_content_click',
      'd_breeds_content_click',
      'd_breeds_quit',
    ]);
  });
});

describe('the screen with one long list', () => {
  const items = ['Åland', 'aachen', 'Zürich', 'Örebro', 'Stockholms län', 'Älvsborg'].map((name, id) => ({ id, name }));
  const find = (filter: string) => findItems(items, filter).map(({ name }) => name);

  it('finds what holds exactly the typed text, sorted by character codes', () => {
    expect(find('')).toEqual(['Stockholms län', 'Zürich', 'aachen', 'Älvsborg', 'Åland', 'Örebro']);
    expect([find('Stock'), find('stock')]).toEqual([['Stockholms län'], []]);
  });

  it('closes the keyboard when a finger drags the list, not when a letter shortens it', () => {
    render(<SearchScreen navigation={createNavigation()} route={{ params: { searchList: items } }} />, {
      wrapper: TestWindow,
    });
    const field = screen.getByRole('textbox');
    field.focus();
    const row = screen.getByText('Zürich');
    for (let view: HTMLElement | null = row; view; view = view.parentElement) fireEvent.scroll(view);
    expect(document.activeElement).toBe(field);
    const touch = { changedTouches: [{ identifier: 0, target: row }] };
    fireEvent.touchStart(row, touch);
    fireEvent.touchMove(row, touch);
    fireEvent.touchEnd(row, touch);
    expect(document.activeElement).not.toBe(field);
  });

  it('hands over the whole record, once', () => {
    const sweden = { code: 'SE', originalName: 'Sweden', englishName: 'Sweden', swedishName: 'Sverige' };
    const [action, setFieldValue] = [jest.fn(), jest.fn()];
    const params = { searchList: [sweden], setFieldValue, fieldName: 'country' };
    const { unmount } = render(<SearchScreen navigation={createNavigation()} route={{ params }} />, {
      wrapper: TestWindow,
    });
    fireEvent.click(screen.getByText('Sweden'));
    fireEvent.click(screen.getByText('Sweden'));
    expect(setFieldValue.mock.calls).toEqual([['country', sweden]]);
    unmount();
    render(<SearchScreen navigation={createNavigation()} route={{ params: { ...params, action } }} />, {
      wrapper: TestWindow,
    });
    fireEvent.click(screen.getByText('Sweden'));
    expect(action.mock.calls).toEqual([[sweden]]);
    expect(setFieldValue).toHaveBeenCalledTimes(1);
  });
});

describe('the choice of a discipline', () => {
  const PARAMETERS = 'GET /trainingDiary/horses/creation-parameters';
  const open = () => {
    const screenProps = { navigation: createNavigation(), route: { params: { onItemSelect: jest.fn() } } };
    drawScreen(<HorseDisciplineSelect {...screenProps} />, createStore());
  };

  it('waits for the lists and leaves out the section of the most used without any', async () => {
    startTestServer().answer(PARAMETERS, { breeds: [], colours: [], disciplines: entries(['Dressage', 'Driving']) });
    open();
    expect(await screen.findByText('Dressage')).not.toBeNull();
    expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual([
      'Choose discipline',
      'Alphabetically sorted',
    ]);
  });

  it('tells when the lists cannot be loaded, and tries again', async () => {
    const server = startTestServer();
    open();
    await screen.findByText('Server error');
    server.answer(PARAMETERS, { breeds: [], colours: [], disciplines: entries(['Dressage']) });
    fireEvent.click(screen.getByText('Try again'));
    await screen.findByText('Dressage');
  });
});
