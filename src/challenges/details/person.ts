import { getUserName, type NamedUser } from '@/core/utils';
import type { Id } from '@/challenges/model';

/** Somebody in a team, as its screens show them. */
export interface Person {
  id: Id;
  name: string;
  picture?: string;
  department?: string;
  location?: string;
}

const PICTURES = ['imageUrl', 'avatarURL', 'avatarUrl', 'imageURL', 'url'];

/** The services spell names and pictures of people in several ways. */
export function readPerson(record: { id?: Id } & object): Person {
  const fields = record as Record<string, string | undefined>;
  const picture = PICTURES.map((name) => fields[name]).find(Boolean);
  return {
    id: record.id ?? '',
    name: getUserName(fields as NamedUser) || fields.displayName || fields.name || '',
    picture,
    department: fields.department,
    location: fields.location,
  };
}
