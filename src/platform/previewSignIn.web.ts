import { previewDialog } from './previewDialog.web';

export interface PreviewPerson {
  firstName: string;
  lastName: string;
  email: string;
  token: string;
}

type Outcome = 'ana' | 'fern' | 'noor' | 'cancel' | 'fail';

const PEOPLE: Record<'ana' | 'fern' | 'noor', Omit<PreviewPerson, 'token'>> = {
  ana: { firstName: 'Ana', lastName: 'Reyes', email: 'ana@aurora.example' },
  fern: { firstName: 'Fern', lastName: 'Walker', email: 'fern@fernwise.example' },
  noor: { firstName: 'Noor', lastName: 'Tremblay', email: 'noor.tremblay@northwind.example' },
};

/** Plays a social sign-in: an account that the platform knows, a new one, a cancel or a failure. */
export async function previewSignIn(service: string): Promise<PreviewPerson | null> {
  const outcome = await previewDialog<Outcome>(`Sign in with ${service}`, [
    { label: 'Continue as Ana (Aurora Labs)', value: 'ana' },
    { label: 'Continue as Fern (Trelwick)', value: 'fern' },
    { label: 'Continue as Noor (new)', value: 'noor' },
    { label: 'Fail', value: 'fail' },
    { label: 'Cancel', value: 'cancel' },
  ]);
  if (outcome === 'cancel') return null;
  if (outcome === 'fail') throw new Error(`${service} is not available right now`);
  const person = PEOPLE[outcome];
  return { ...person, token: `preview:${service}:${person.email}` };
}
