import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import {
  Header,
  SearchHeader,
  ShouldDrawStatusBarProvider,
  StatusBarPriority,
  useShouldDrawStatusBar,
  WhiteHeader,
} from '.';

const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext.Provider value={{ top: 24, bottom: 0, left: 0, right: 0 }}>
    {children}
  </SafeAreaInsetsContext.Provider>
);

const Piece = ({ name, priority }: { name: string; priority: number | false }) =>
  useShouldDrawStatusBar(priority) ? name : null;

describe('the status bar', () => {
  const { ACCOUNT_REMINDER, PHONE_NUMBER_SUGGESTION, APP_HEADER, REGULAR_HEADER } = StatusBarPriority;
  const scope = (reminder: number | false, suggestion: number | false, banner: number | false) => (
    <ShouldDrawStatusBarProvider>
      <Piece name="header" priority={REGULAR_HEADER} />
      <Piece name="other header" priority={REGULAR_HEADER} />
      <Piece name="banner" priority={banner} />
      <Piece name="suggestion" priority={suggestion} />
      <Piece name="reminder" priority={reminder} />
    </ShouldDrawStatusBarProvider>
  );

  it('belongs to the top-most piece that is shown, then to the earliest header', () => {
    const { container, rerender } = render(scope(ACCOUNT_REMINDER, PHONE_NUMBER_SUGGESTION, APP_HEADER));
    const owners = [container.textContent];
    for (const shown of [scope(false, PHONE_NUMBER_SUGGESTION, APP_HEADER), scope(false, false, APP_HEADER)]) {
      rerender(shown);
      owners.push(container.textContent);
    }
    rerender(scope(false, false, false));
    expect([...owners, container.textContent]).toEqual(['reminder', 'suggestion', 'banner', 'header']);
  });

  it('belongs to a header that stands alone', () => {
    const { container } = render(<Piece name="header" priority={REGULAR_HEADER} />);
    expect(container.textContent).toBe('header');
  });
});

it('goes back only while its screen is focused', async () => {
  const Stack = createNativeStackNavigator();
  const goBack = jest.fn();
  render(
    <Phone>
      <NavigationContainer
        initialState={{ index: 1, routes: [{ name: 'First' }, { name: 'Second', params: { topic: 'Dressage' } }] }}
        onStateChange={(state) => goBack(state?.routes.length)}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="First">{() => <Header backText="covered" />}</Stack.Screen>
          <Stack.Screen name="Second">{() => <WhiteHeader titleNavigationParam="topic" />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Phone>,
  );
  await act(async () => fireEvent.click(screen.getByText('covered')));
  expect(goBack).not.toHaveBeenCalled();
  expect(screen.getByText('Dressage')).toBeTruthy();
  await act(async () => fireEvent.click(screen.getByLabelText('Back')));
  expect(goBack.mock.calls).toEqual([[1]]);
});

it('tells each change of the search text, begun with a capital, and an empty one after clearing', () => {
  const onSearch = jest.fn();
  const onClean = jest.fn();
  render(
    <Phone>
      <SearchHeader onSearch={onSearch} onClean={onClean} />
    </Phone>,
  );
  const field = screen.getByRole('textbox');
  fireEvent.change(field, { target: { value: 's' } });
  fireEvent.change(field, { target: { value: 'sw' } });
  expect(field).toHaveProperty('value', 'sw');
  fireEvent.click(screen.getByLabelText('Clear'));
  fireEvent.click(screen.getByRole('button', { name: 'Search' }));
  expect(onSearch.mock.calls.flat()).toEqual(['S', 'Sw', '']);
  expect(onClean).toHaveBeenCalledTimes(1);
});
