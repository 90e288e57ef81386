import { act, fireEvent, render, screen } from '@testing-library/react';
import { UserRole } from '@/core/settings';
import { Btn, BtnSecondary, ChoiceList, RiderLevelSelect, RolePicker, SegmentTabs } from '.';

const press = (text: string) => fireEvent.click(screen.getByText(text));

const [a, b, c] = ['A', 'B', 'C'].map((name) => ({ id: name.toLowerCase(), name }));
const choices = [a, b, c].filter((choice) => choice !== undefined);

describe('choice list', () => {
  it.each([
    ['several choices', true, ['a', 'b'], ['B', 'C', 'A'], [['a', 'b'], ['a'], ['a', 'c'], ['c']]],
    ['one choice, which no press takes away', false, ['a'], ['B', 'B'], [['a'], ['b'], ['b']]],
    ['a preselection that is none of the choices', false, ['x'], ['A'], [['x'], ['a']]],
    ['nothing preselected', true, [], [], [[]]],
  ])('reports %s', (_, multiselect, preselected, presses, reports) => {
    const report = jest.fn();
    render(
      <ChoiceList
        data={choices}
        multiselect={multiselect}
        preselectedItems={preselected.map((id) => ({ id, name: id }))}
        onSelectionChange={(selection) => report(selection.map(({ id }) => id))}
      />,
    );
    presses.forEach(press);
    expect(report.mock.calls.map(([ids]) => ids)).toEqual(reports);
  });

  it('tells a level as its name, and none as null', () => {
    const report = jest.fn();
    render(<RiderLevelSelect preselectedLevel="champion" onSelectedLevelChange={report} />);
    press('Intermediate');
    press('Intermediate');
    expect(report.mock.calls.flat()).toEqual([null, 'intermediate', 'intermediate']);
  });
});

it('ignores presses on the selected tab and on disabled buttons', () => {
  const onPress = jest.fn();
  const onTab = jest.fn();
  render(
    <>
      <Btn text="Save" onPress={onPress} disabled />
      <BtnSecondary text="Cancel" onPress={onPress} disabled />
      <SegmentTabs tabs={[{ title: 'Week' }, { title: 'Month' }]} defaultTabIndex={1} onPress={onTab} />
    </>,
  );
  ['Save', 'Cancel', 'Month', 'Week', 'Week'].forEach(press);
  expect(onPress).not.toHaveBeenCalled();
  expect(onTab.mock.calls).toEqual([[{ title: 'Week' }]]);
});

it.each([
  [UserRole.TRAINER, UserRole.RIDER],
  [UserRole.RIDER, UserRole.TRAINER],
  [null, UserRole.RIDER],
])('turns the role %s into %s, whichever half is pressed', (role, next) => {
  const onChange = jest.fn();
  render(<RolePicker role={role} onChange={onChange} />);
  press('Rider');
  press('Trainer/Expert');
  expect(onChange.mock.calls).toEqual([[next], [next]]);
});

it('keeps a browser from pressing a button again while Enter is held down', () => {
  render(<Btn text="Save" />);
  const leavesItToTheBrowser = (repeat: boolean) =>
    fireEvent.keyDown(screen.getByRole('button'), { key: 'Enter', repeat });
  expect([leavesItToTheBrowser(false), leavesItToTheBrowser(true)]).toEqual([true, false]);
});

it('leads through the tabs by arrow keys, and chooses by the space key', () => {
  const onTab = jest.fn();
  render(<SegmentTabs tabs={[{ title: 'Day' }, { title: 'Week' }, { title: 'Month' }]} onPress={onTab} />);
  const tab = (name: string) => screen.getByRole('tab', { name });
  const pressKey = (key: string) => fireEvent.keyDown(document.activeElement ?? document.body, { key });
  act(() => tab('Day').focus());
  pressKey('ArrowLeft');
  expect(document.activeElement).toBe(tab('Month'));
  pressKey('ArrowRight');
  pressKey('ArrowRight');
  expect(document.activeElement).toBe(tab('Week'));
  expect(onTab).not.toHaveBeenCalled();
  pressKey(' ');
  expect(onTab.mock.calls).toEqual([[{ title: 'Week' }]]);
});
