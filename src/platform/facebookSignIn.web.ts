import { previewSignIn, type PreviewPerson } from './previewSignIn.web';

export interface FacebookProfile {
  firstName: string;
  lastName: string;
  email: string;
}

let person: PreviewPerson | null = null;

export const facebookSignIn = {
  async signIn(): Promise<string | null> {
    person = await previewSignIn('Facebook');
    return person?.token ?? null;
  },
  async getProfile(): Promise<FacebookProfile> {
    if (!person) throw new Error('Nobody is signed in to Facebook');
    return { firstName: person.firstName, lastName: person.lastName, email: person.email };
  },
};
