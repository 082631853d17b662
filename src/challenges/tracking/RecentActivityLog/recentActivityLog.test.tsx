/*
 * Plays a member's visit to a device's recent activities against the real store: one entry is
 * there beforehand, then one sync brings nothing and a second brings an entry. A helper posts each
 * log to the test platform and dispatches the load that puts it in the store, while the rendered
 * screen hands out its own switch for the syncing state. The order matters, since an entry counts
 * as new only if the list did not hold it before.
 */
import { useState } from 'react';

import { act, screen, waitFor } from '@testing-library/react-native';
import type { ScreenProps } from '@/core/navigationRef';
import { actions, selectors, type ActivityLogEntry } from '@/challenges/model';
import { signInMember } from '@test/member';
import { control } from '@test/platform';
import { renderScreen } from '@test/render';

import { RecentActivityLog } from '.';

const NOTHING_NEW = /No new activities added/;

// With advanceTimers the fake clock also runs on by itself, so awaited requests and waitFor can
// finish.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('a sync of a device says what it has brought', async () => {
  const { store, member } = await signInMember();
  const sync = async (quantity: number) => {
    const logs = [{ activity: 'Walking', unit: 'steps', quantity, isFromDevice: true }];
    const path = `members/${member.userId}/activity_logs`;
    const [log] = await control<ActivityLogEntry[]>('POST', path, { logs });
    await act(() => store.dispatch(actions.getActivityLogs()));
    return log!;
  };
  const first = await sync(4000);
  // Replaced at each render by the screen's own setter, so the test can start and end a sync from
  // outside.
  let setSyncing = (_isOn: boolean) => {};
  renderScreen(
    ({ navigation }: ScreenProps) => {
      const [isSyncing, setOn] = useState(false);
      setSyncing = setOn;
      return (
        <RecentActivityLog
          navigation={navigation}
          vendorId={Number(first.vendorId)}
          isSyncingDevice={isSyncing}
        />
      );
    },
    { store },
  );
  // The list loads its entries on mount; the sync below starts only once that load has ended.
  await waitFor(() =>
    expect(selectors.isLoadingActivityLogsExtended(store.getState())).toBe(false),
  );
  screen.getByText('4,000 steps');

  act(() => setSyncing(true));
  screen.getByText('Syncing activities...');
  expect(screen.queryByText('4,000 steps')).toBeNull();
  act(() => setSyncing(false));
  screen.getByText(NOTHING_NEW);
  // The news takes 1000 ms to fade in, 3000 to rest and 1000 to fade out, so 6000 is past its end.
  act(() => void jest.advanceTimersByTime(6000));
  expect(screen.queryByText(NOTHING_NEW)).toBeNull();

  act(() => setSyncing(true));
  // The entry arrives while the sync still runs, so its end finds something new and the news stays
  // away.
  const second = await sync(500);
  act(() => setSyncing(false));
  screen.getByText('500 steps');
  expect(screen.queryByText(NOTHING_NEW)).toBeNull();
  screen.getByTestId(`activityLogItem:id/new/${second.activityLogId}`);
  expect(screen.queryByTestId(`activityLogItem:id/new/${first.activityLogId}`)).toBeNull();
});
