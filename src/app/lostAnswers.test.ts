import dayjs from 'dayjs';

import { actions as challenges } from '@/challenges/model';
import { actions as communities } from '@/communities';
import { actions as events } from '@/events';
import { actions as feed } from '@/feed';
import { actions as invitations } from '@/people/invitations';
import type { AppThunk } from '@/core/state';
import { signInMember } from '@test/member';
import { calls, control } from '@test/platform';

const dayAfter = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

const event = {
  name: 'Picnic',
  start_date: dayAfter(1),
  end_date: dayAfter(1),
  start_time: '12:00:00',
  end_time: '13:00:00',
  description: '',
  location_address: '',
  privacy: 0 as const,
};
const goalOf = (challenger: number) => ({
  challenger,
  name: 'My walk',
  type: 'goal',
  entity: 'user',
  frequency: 'daily',
  solo: 1,
  start: dayAfter(0),
  duration: 7,
  categoryQuantity: [{ categoryId: 1, quantityPoints: 20 }],
});

/** Another one's challenge that the member may join. */
async function openChallenge(userId: number, fields: object = {}): Promise<number> {
  const counts = [{ activity: 'Walking', unit: 'steps', quantity: 8000 }];
  const plan = { name: 'Walk', start: 0, days: 7, counts, isMember: false, isPublic: true };
  const path = `members/${userId}/challenges`;
  return (await control<{ challengeId: number }>('POST', path, { ...plan, ...fields })).challengeId;
}

type Make = (userId: number) => AppThunk<unknown> | Promise<AppThunk<unknown>>;

test.each<[string, string, Make]>([
  [
    'a post',
    'stream_items',
    () => feed.postStream({ text: 'Hi', streamItemTypeSlug: 'status_update' }),
  ],
  ['an event', 'v1/events', () => events.createEvent(event)],
  [
    'a community',
    'communities',
    () => communities.createCommunity({ name: 'Picnickers', type: 'private' }),
  ],
  ['a goal', 'v1/challenges', (userId) => challenges.createCustomChallenge(goalOf(userId))],
  ['a recommended goal', 'v1/challenges', (userId) => challenges.setGoal(goalOf(userId))],
  [
    'a team',
    '/teams',
    async (userId) => {
      const id = await openChallenge(userId, { entity: 'group' });
      return challenges.createTeam(id, 'Striders', [], undefined);
    },
  ],
  [
    'a place in a challenge',
    'memberships',
    async (userId) => challenges.joinChallenge(await openChallenge(userId), userId),
  ],
  [
    'an invitation',
    'platform_invitations',
    () => invitations.sendPlatformInvitations('ann@elsewhere.example', 0, true),
  ],
])('%s whose answer got lost is not made again by the next press', async (_what, path, make) => {
  const { store, member } = await signInMember();
  const action = await make(member.userId);
  const press = async () => {
    await store.dispatch(action);
    return store.getState().core.toasts[0]?.type;
  };
  calls.length = 0;
  await control('POST', 'faults', { path, method: 'POST', isCut: 'answer', times: 1 });
  expect([await press(), await press()]).toEqual(['danger', 'success']);
  expect(calls.filter(({ method, url }) => method === 'POST' && url.includes(path))).toHaveLength(
    1,
  );
});
