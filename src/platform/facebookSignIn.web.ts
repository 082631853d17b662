import { previewSignIn, type PreviewPerson } from './previewSignIn.web';
import type { FacebookProfile } from './facebookSignIn';

let person: PreviewPerson | null = null;

export const facebookSignIn = {
  mayTrack: async (): Promise<boolean> => true,
  async signIn(): Promise<string | null> {
    person = await previewSignIn('Facebook');
    return person?.token ?? null;
  },
  async getProfile(): Promise<FacebookProfile> {
    if (!person) throw new Error('Nobody is signed in to Facebook');
    return { firstName: person.firstName, lastName: person.lastName, email: person.email };
  },
};
