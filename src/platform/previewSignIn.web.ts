import { previewDialog } from './previewDialog.web';

export interface PreviewPerson {
  firstName: string;
  lastName: string;
  email: string;
  token: string;
}

type Outcome = 'known' | 'new' | 'cancel' | 'fail';

const PEOPLE: Record<'known' | 'new', Omit<PreviewPerson, 'token'>> = {
  known: { firstName: 'Maya', lastName: 'Lindqvist', email: 'demo@northwind.example' },
  new: { firstName: 'Noor', lastName: 'Tremblay', email: 'noor.tremblay@northwind.example' },
};

/** Plays a social sign-in: an account that the platform knows, a new one, a cancel or a failure. */
export async function previewSignIn(service: string): Promise<PreviewPerson | null> {
  const outcome = await previewDialog<Outcome>(`Sign in with ${service}`, [
    { label: 'Continue as Maya (member)', value: 'known' },
    { label: 'Continue as Noor (new)', value: 'new' },
    { label: 'Fail', value: 'fail' },
    { label: 'Cancel', value: 'cancel' },
  ]);
  if (outcome === 'cancel') return null;
  if (outcome === 'fail') throw new Error(`${service} is not available right now`);
  const person = PEOPLE[outcome];
  return { ...person, token: `preview:${service}:${person.email}` };
}
