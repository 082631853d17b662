import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import type { ScreenProps } from '@/core/navigationRef';
import { services, type Challenge } from '@/challenges/model';
import { control } from '@test/platform';
import { signInMember } from '@test/member';
import { renderScreen } from '@test/render';

import { ChallengesCarousel } from './ChallengesCarousel';
import { getChallengesData, getGoalsData } from './slides';
import type { CarouselHandle } from './useCarousel';
import { useActiveSlide } from './useActiveSlide';

const { today, addDays } = services.helper;

const make = (challengeId: number, days: number, fields: Partial<Challenge> = {}) =>
  ({
    challengeId,
    challengeType: 'competition',
    isSolo: 0,
    startDate: addDays(today(), days > 7 ? 1 : -30),
    challengeDeadline: addDays(today(), days),
    ...fields,
  }) as Challenge;
const inGrace = { isEnded: 1, track_deadline: { days_left: 2 } } as const;
const isFeatured = { isFeatured: 1 } as const;
const goal = { challengeType: 'goal', isSolo: 1 } as const;
const idsOf = (challenges: Challenge[]) => challenges.map(({ challengeId }) => challengeId);

test('slides stand in the order in which they matter, and each once', () => {
  const joined = make(1, 5, isFeatured);
  const featured = [make(9, 3, isFeatured), joined];
  const own = [
    make(8, 20),
    make(7, 20, isFeatured),
    make(6, -1, inGrace),
    make(5, -1, { ...inGrace, ...isFeatured }),
    make(4, 6),
    make(3, 2),
    make(2, 2),
    joined,
    make(10, 5, goal),
  ];
  expect(idsOf(getChallengesData(own, featured))).toEqual([9, 1, 3, 2, 4, 5, 6, 7, 8]);

  const late = make(11, -1, { ...goal, ...inGrace });
  const held = make(12, 5, goal);
  const completed = [13, 12, 14, 15].map((id) => (id === 12 ? held : make(id, -9, goal)));
  expect(idsOf(getGoalsData([late, held], completed))).toEqual([12, 11, 13, 14]);
});

test('the slide in view stays there when another one goes, and the index within the slides', () => {
  const { result, rerender } = renderHook(
    ({ slides }: { slides: string[] }) => useActiveSlide(slides),
    {
      initialProps: { slides: ['a', 'b', 'c', 'd'] },
    },
  );
  const index = () => result.current.index;
  const keep = (...slides: string[]) => {
    rerender({ slides });
    return index();
  };
  // A featured card moves the slider on, and then goes.
  act(() => result.current.snapToNext());
  expect([index(), keep('b', 'c', 'd')]).toEqual([1, 0]);
  act(() => result.current.show(2));
  act(() => result.current.snapToNext());
  expect([index(), keep('b', 'c')]).toEqual([2, 1]);
  // Another one moves it back.
  act(() => result.current.snapToPrev());
  expect([index(), keep('b')]).toEqual([0, 0]);
  act(() => result.current.snapToPrev());
  expect([index(), keep('e', 'b')]).toEqual([0, 0]);
});

const open = async () => {
  const { store, member } = await signInMember();
  const give = (name: string, fields: object = {}) => {
    const plan = { name, type: 'competition', counts: [{ activity: 'Tennis' }], ...fields };
    return control('POST', `members/${member.userId}/challenges`, plan);
  };
  await give('Race');
  const onRef = jest.fn<void, [CarouselHandle | null]>();
  const Screen = ({ navigation }: ScreenProps) => <ChallengesCarousel {...{ navigation, onRef }} />;
  return { onRef, give, render: () => renderScreen(Screen, { store }) };
};

test('nothing is said of the member’s challenges before all lists have come', async () => {
  const { render } = await open();
  await control('POST', 'faults', { path: 'isMember=1', delay: 500, times: 1 });
  render();
  expect(screen.getByTestId('carousel:id/skeleton', { includeHiddenElements: true })).toBeTruthy();
  expect(await screen.findByText('Race')).toBeTruthy();
  expect(screen.getByText("You don't have any goals set")).toBeTruthy();
});

test('a goal tells its result beside however many challenges that have ended', async () => {
  const { render, give } = await open();
  for (let at = 0; at < 8; at += 1) await give(`Old race ${at}`, { start: -40, days: 7 });
  await give('Finished goal', { type: 'goal', isSolo: true, start: -20, days: 7 });
  render();
  expect(await screen.findByText('Finished goal')).toBeTruthy();
});

test('a start that fails says so and can be tried again; later the home tab refreshes it', async () => {
  const { render, onRef, give } = await open();
  await control('POST', 'faults', { path: 'challenges', status: 500 });
  const { unmount } = render();
  const retry = await screen.findByTestId('loadingFailed:id/retry');
  expect(screen.queryByText('You aren’t in any challenges')).toBeNull();
  await control('DELETE', 'faults');
  // The slider would begin behind what comes before its first card later on.
  await give('For everybody', { isFeatured: true, isMember: false, isPublic: true });
  await control('POST', 'faults', { path: 'isFeatured=1', delay: 500, times: 1 });
  fireEvent.press(retry);
  await screen.findByText('Race');
  expect(screen.getByText('For everybody')).toBeTruthy();
  await give('Another race');
  act(() => onRef.mock.calls[0]![0]!.refreshContent());
  await screen.findByText('Another race');
  unmount();
  expect(onRef).toHaveBeenLastCalledWith(null);
});
