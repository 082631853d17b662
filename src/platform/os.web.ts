import type { PhoneOS } from './os';

// "?os=android" lasts for the tab, since the app's own navigation rewrites the address.
const KEY = 'preview.os';
const asked = new URLSearchParams(window.location.search).get('os');
if (asked) sessionStorage.setItem(KEY, asked);
const OS: PhoneOS = sessionStorage.getItem(KEY) === 'android' ? 'android' : 'ios';

export const Platform = {
  OS,
  version: OS === 'ios' ? '18.0' : '35',
  select: <T>(choice: Partial<Record<PhoneOS | 'default', T>>): T | undefined =>
    choice[OS] ?? choice.default,
};
