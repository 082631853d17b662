/*
 * Renders the search with three units from a signed-in member's catalogue and checks the order,
 * the matching, the marked text, the press and the empty result.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { actions, constants, selectors, type ActivityUnit } from '@/challenges/model';
import { signInMember } from '@test/member';
import { renderScreen } from '@test/render';

import { ActivityListSearch } from '.';

test('an activity is found by its name or its unit, and comes back as the catalogue has it', async () => {
  const { store } = await signInMember();
  await store.dispatch(actions.getActivityUnits());
  const all = selectors.getVisibleActivityUnits(store.getState());
  const find = (name: string, unit: string): ActivityUnit =>
    all.find(({ activityName, unitName }) => activityName === name && unitName === unit)!;
  // Kept in a variable because the same unit is listed, marked as added and expected back from the
  // press.
  const rowing = find('Rowing', 'km');
  const onItemClick = jest.fn();
  const Search = () => (
    <ActivityListSearch
      activities={[find('Yoga', 'min'), rowing, find('Fruit', 'servings')]}
      searchKey={constants.ACTIVITIES_SEARCH_KEYS}
      addedActivities={[{ ...rowing, quantity: '5' }]}
      onItemClick={onItemClick}
      deleteActivityData={jest.fn()}
    />
  );
  renderScreen(Search, { store });
  const field = screen.getByTestId('activitySearch:id/input');
  // Reads the rows in display order from their icons; the 12 characters cut off are
  // "plusIcon:id/".
  const names = () =>
    screen.queryAllByTestId(/^plusIcon/).map((icon) => (icon.props.testID as string).slice(12));
  // Yoga was passed first, yet Rowing leads: the component sets its own order.
  expect(names()).toEqual(['Rowing', 'Yoga', 'Fruit']);

  fireEvent.changeText(field, 'SERV');
  // Matches the unit "servings" despite the capitals.
  expect(names()).toEqual(['Fruit']);
  // The field keeps the blanks that the search leaves out.
  fireEvent.changeText(field, ' row ');
  expect(field.props.value).toBe(' row ');
  // The matched part is a text element of its own inside the name, and keeps the name's capital.
  expect(within(screen.getByText(/Rowing/)).getByText('Row')).toBeTruthy();
  fireEvent.press(screen.getByTestId('plusIcon:id/Rowing'));
  // The added copy has a quantity of "5"; the press must give the unit without it.
  expect(onItemClick).toHaveBeenCalledWith(rowing);

  fireEvent.changeText(field, 'zzz');
  expect(screen.getByText('No activities matched your search.')).toBeTruthy();
});
