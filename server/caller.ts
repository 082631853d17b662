import type { FastifyRequest } from 'fastify';

import { languageOf, type Language } from './data/activities';
import { todayIn, zoneOf, type Day } from './days';
import type { Method } from './http';
import type { Member, World } from './world';

/** Who asks, and when and how they want the answer. */
export interface Caller {
  world: World;
  member: Member;
  userId: number;
  /** The subdomain of their programme. */
  program: string;
  language: Language;
  zone: string;
  today: Day;
}

/** What a request asks or brings; a part that it lacks is empty. */
export interface Question {
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, unknown>;
}

/** Registers a path whose handler knows who asks. */
export type Route<C extends Caller = Caller> = (
  method: Method,
  path: string,
  answer: (caller: C, question: Question) => unknown,
) => void;

export function callerOf(
  world: World,
  member: Member,
  request: Pick<FastifyRequest, 'headers'>,
): Caller {
  const zone = zoneOf(request);
  return {
    world,
    member,
    userId: member.userId,
    program: world.companyOf(member).subdomain,
    language: languageOf(request.headers['accept-language']),
    zone,
    today: todayIn(zone),
  };
}

export function questionOf({ params, query, body }: FastifyRequest): Question {
  return { params: params ?? {}, query: query ?? {}, body: body ?? {} } as Question;
}
