import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ScreenProps } from '@/core/navigationRef';
import { actions, selectors, services } from '@/challenges/model';
import { windowSize } from '@/theme';
import type { TextProps } from '@/ui/Text';
import { control } from '@test/platform';
import { signInMember } from '@test/member';
import { renderScreen } from '@test/render';

import { ChallengesCarousel } from './ChallengesCarousel';

/** The texts that were drawn, drawn again ones too. */
const mockDrawn: unknown[] = [];
jest.mock('@/ui/Text', () => {
  const { Text } = jest.requireActual<{ Text: React.ComponentType<TextProps> }>('@/ui/Text');
  return {
    Text: (props: TextProps) => {
      mockDrawn.push(props.children);
      return <Text {...props} />;
    },
  };
});

const NAMES = ['One', 'Two', 'Three', 'Four', 'Five', 'Six'];

test('a tracking draws its own card anew and of the others the tiles; a swipe draws none', async () => {
  const { store, member } = await signInMember();
  for (const [start, name] of NAMES.entries()) {
    const activity = name === 'Two' ? 'Walking' : 'Tennis';
    const plan = { name, type: 'competition', start: start - 9, days: 30, counts: [{ activity }] };
    await control('POST', `members/${member.userId}/challenges`, plan);
  }
  const Screen = ({ navigation }: ScreenProps) => <ChallengesCarousel navigation={navigation} />;
  renderScreen(Screen, { store });
  await screen.findByText('Six');
  await waitFor(() => expect(Object.values(store.getState().core.loading)).not.toContain(true));

  mockDrawn.length = 0;
  const [strip] = screen.UNSAFE_getAllByProps({ horizontal: true });
  const contentOffset = { x: windowSize.width, y: 0 };
  fireEvent(strip!, 'momentumScrollEnd', { nativeEvent: { contentOffset } });
  const afterSwipe = [...mockDrawn];

  mockDrawn.length = 0;
  const unit = selectors
    .getVisibleActivityUnits(store.getState())
    .find(({ activityName }) => activityName === 'Walking')!;
  const entry = { ...unit, date: services.helper.today(), quantity: 9000 };
  const logs = [{ activity: 'Walking', quantity: 9000 }];
  await control('POST', `members/${member.userId}/activity_logs`, { logs });
  await act(() => store.dispatch(actions.getChallengesAfterTracking([entry])));
  const read = (drawn: unknown[]) => NAMES.filter((name) => drawn.includes(name));
  expect([read(afterSwipe), read(mockDrawn)]).toEqual([[], ['Two']]);
});
