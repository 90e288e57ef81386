import { hostedAddress } from './hostedAddress';
import { openSheet } from './sheet';
import { words } from './words';

type Person = { userId: string; name: string; email: string };
export type SignedIn = Person & { token: string };
type Provider = 'apple' | 'google' | 'facebook';

const NAMES: Record<Provider, string> = { apple: 'Apple', google: 'Google', facebook: 'Facebook' };

const ask = async <Answer>(path: string, body?: object): Promise<Answer> => {
  const response = await fetch(hostedAddress(`identities${path}`), {
    method: body ? 'POST' : 'GET',
    headers: body && { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The sign-in service answered ${response.status}.`);
  return response.json();
};

const personList = (people: Person[], choose: (userId: string) => void) => {
  const list = document.createElement('ul');
  for (const { userId, name, email } of people) {
    const button = document.createElement('button');
    const detail = document.createElement('small');
    detail.textContent = email;
    button.append(name, detail);
    button.addEventListener('click', () => choose(userId));
    const item = document.createElement('li');
    item.append(button);
    list.append(item);
  }
  return list;
};

/** Stands for the service's own sign-in window. Null when the person cancels. */
export const signInWith = async (provider: Provider): Promise<SignedIn | null> => {
  const people = await ask<Person[]>('');
  let chosen: string | null = null;
  const answer = await openSheet({
    title: NAMES[provider],
    content: (close) =>
      personList(people, (userId) => {
        chosen = userId;
        close('sign in');
      }),
    buttons: { [words.fail]: 'fail', [words.cancel]: 'cancel' },
  });
  if (answer === 'fail') throw new Error('The sign-in service failed.');
  return chosen && ask<SignedIn>(`/${provider}/sign-in`, { userId: chosen });
};
