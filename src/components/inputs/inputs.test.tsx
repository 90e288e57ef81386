import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import type { Competence } from '@/core/api';
import { checkLoginExists } from '@/core/api';
import { asDecimal } from '@/core/forms';
import { attribution } from '@/platform/attribution';
import { Competences } from './Competences';
import { EmailExist, type EmailExistHandle } from './EmailExist';
import { Field, useForm } from './form';
import { Input } from './Input';
import { PasswordInput } from './PasswordInput';

jest.mock('@/core/api', () => ({ checkLoginExists: jest.fn() }));

const loginExists = jest.mocked(checkLoginExists);

describe('the check of an e-mail address', () => {
  const show = (email: string, currentValue?: string) => {
    const ref = createRef<EmailExistHandle>();
    const draw = (address: string) => (
      <EmailExist ref={ref} userRole="Rider" email={address} currentValue={currentValue} />
    );
    const { rerender, unmount } = render(draw(email));
    const callback = jest.fn();
    return {
      callback,
      leave: unmount,
      change: (address: string) => rerender(draw(address)),
      check: () => ref.current?.check(callback) ?? Promise.reject(new Error('not shown')),
      exists: () => ref.current?.exists(),
    };
  };
  const message = () => screen.queryByText('The email address is already in use');

  beforeEach(() => loginExists.mockReset());

  it.each(['me@stall.se', 'Me@Stall.se'])("never asks about the person's own address, as %s", async (typed) => {
    const { check, callback } = show(typed, 'me@stall.se');
    await check();
    expect(callback).toHaveBeenCalledWith(false);
    expect(loginExists).not.toHaveBeenCalled();
  });

  it('shows the answer and drops a second check meanwhile', async () => {
    let answer: (exists: boolean) => void = () => undefined;
    loginExists.mockReturnValue(new Promise((resolve) => (answer = resolve)));
    const { check, callback, exists } = show('taken@stall.se');
    const first = check();
    await check();
    expect(callback).not.toHaveBeenCalled();
    callback.mockImplementation(() => expect(exists()).toBe(true));
    await act(async () => {
      answer(true);
      await first;
    });
    expect(callback.mock.calls).toEqual([[true]]);
    expect(loginExists).toHaveBeenCalledTimes(1);
    expect(message()).not.toBeNull();
  });

  it('ignores an answer about an address that has changed, and asks again', async () => {
    let answer: (exists: boolean) => void = () => undefined;
    loginExists.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const { check, callback, change } = show('taken@stall.se');
    const first = check();
    change('free@stall.se');
    await act(async () => {
      answer(true);
      await first;
    });
    expect([callback.mock.calls.length, message()]).toEqual([0, null]);
    loginExists.mockResolvedValueOnce(false);
    await act(check);
    expect(callback).toHaveBeenCalledWith(false);
  });

  it('tells nobody once the form has been left', async () => {
    let answer: (exists: boolean) => void = () => undefined;
    loginExists.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    const { check, callback, leave } = show('free@stall.se');
    const checked = check();
    leave();
    answer(false);
    await checked;
    expect(callback).not.toHaveBeenCalled();
  });

  it('asks again after a failure, which it leaves to the caller', async () => {
    const { check, callback } = show('anna@stall.se');
    loginExists.mockRejectedValueOnce(new Error('offline'));
    await expect(check()).rejects.toThrow('offline');
    expect(callback).not.toHaveBeenCalled();
    loginExists.mockResolvedValueOnce(false);
    await act(check);
    expect(callback).toHaveBeenCalledWith(false);
  });
});

const skillNames = ['Dressage', 'Driving', 'dancing (music)', '(Other)'];
const allSkills = skillNames.map((name, id) => ({ id, name }));

const findMissing = ({ competences }: { competences: Competence[] }) => ({
  competences: competences.length > 0 ? undefined : 'Registration.EMPTY_COMPETENCE',
});

const Skills = ({ chosen }: { chosen: Competence[] }) => {
  const form = useForm(() => ({ competences: chosen }), findMissing);
  return (
    <Field form={form} name="competences">
      {(field) => (
        <>
          <Competences {...field} competences={allSkills} />
          <Text role="status">{field.value.map(({ name }) => name).join()}</Text>
        </>
      )}
    </Field>
  );
};

describe('the skills of a trainer', () => {
  const names = skillNames;
  const show = (chosen: Competence[]) => render(<Skills chosen={chosen} />);
  const field = () => screen.getByRole('textbox');
  const suggested = () => names.filter((name) => screen.queryByRole('button', { name }));
  const type = (text: string) => fireEvent.change(field(), { target: { value: text } });

  it.each([
    ['', names],
    ['d', names.slice(0, 3)],
    ['(', ['(Other)']],
    ['+', []],
  ])('suggests for %p the names that begin with it', (text, expected) => {
    show([]);
    act(() => field().focus());
    type('x');
    type(text);
    expect(suggested()).toEqual(expected);
  });

  it('keeps the suggestions under a press that takes the focus, and adds each skill once', async () => {
    const event = jest.spyOn(attribution, 'logEvent').mockImplementation();
    show([{ id: 0, name: 'Dressage' }]);
    for (const name of ['Driving', 'Dressage']) {
      act(() => field().focus());
      const row = screen.getByRole('button', { name });
      act(() => row.focus());
      fireEvent.click(row);
    }
    await waitFor(() => expect(screen.getByRole('status').textContent).toBe('Dressage,Driving'));
    expect(event.mock.calls).toEqual([['Added skill'], ['Added skill']]);
    expect(suggested()).toEqual([]);
  });

  it('asks for a skill once the field is left, until there is one', async () => {
    show([]);
    act(() => field().focus());
    act(() => field().blur());
    expect(await screen.findByText('Skill is required')).not.toBeNull();
    fireEvent.click(screen.getByText('Choose one or more skills'));
    expect(document.activeElement).toBe(field());
    fireEvent.click(screen.getByRole('button', { name: 'Driving' }));
    await waitFor(() => expect(screen.queryByText('Skill is required')).toBeNull());
    fireEvent.click(screen.getByRole('button', { name: 'Delete Driving' }));
    expect(await screen.findByText('Skill is required')).not.toBeNull();
  });
});

it.each([
  ['Swedish', ' 412,5', '412.5'],
  ['Arabic', '٤١٢٫٥', '412.5'],
  ['Persian', '۴۱۲٫۵', '412.5'],
])('the number keys of a phone in %s write amounts', (_, typed, amount) => {
  const change = jest.fn();
  render(<Input keyboardType="decimal-pad" onChange={(text) => change(asDecimal(text))} />);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: typed } });
  expect(change).toHaveBeenLastCalledWith(amount);
});

it('shows and hides a password', () => {
  render(<PasswordInput value="secret" placeholder="Password" />);
  const type = () => screen.getByLabelText('Password').getAttribute('type');
  expect(type()).toBe('password');
  fireEvent.click(screen.getByRole('switch', { name: 'Show password' }));
  expect(type()).not.toBe('password');
});
