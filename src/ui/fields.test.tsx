import { useState } from 'react';
import { AccessibilityInfo, type TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { navigationRef, type ScreenProps } from '@/core/navigationRef';
import { createStore } from '@/app/store';
import { systemLinks } from '@/platform/links';
import { renderScreen } from '@test/render';

import { AutoLink } from './AutoLink';
import { DateField } from './DateField';
import { Input } from './Input';
import { PinDots, type PinDotsHandle } from './PinDots';
import { Polling } from './Polling';
import { PublicVisibilitySwitch } from './PublicVisibilitySwitch';
import { SelectField, type SelectFieldProps, type SelectOption } from './SelectField';
import { SelectModal } from './SelectModal';
import { UnitField } from './UnitField';

const show = (element: React.ReactElement) =>
  render(element, {
    wrapper: ({ children }) => <Provider store={createStore() as never}>{children}</Provider>,
  });

// Icon families load as they are first drawn.
afterEach(() => act(async () => {}));

describe('Input', () => {
  it('reads an error out as it appears', () => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
    const { rerender } = show(<Input name="Email" value="a" />);
    expect(announce).not.toHaveBeenCalled();
    rerender(<Input name="Email" value="a" error="Enter an address" />);
    expect(screen.getByRole('alert')).toHaveTextContent('Enter an address');
    expect(announce).toHaveBeenCalledWith('Enter an address');
  });

  it('gives the focus from field to field', () => {
    let next: TextInput | null = null;
    show(
      <>
        <Input name="First" onSubmitEditing={() => next?.focus()} />
        <Input name="Second" returnRef={(field) => (next = field)} />
      </>,
    );
    const focus = jest.spyOn(next as unknown as TextInput, 'focus');
    fireEvent(screen.getByLabelText('First'), 'submitEditing');
    expect(focus).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['the next option', ['ft', 'cm'], 'ft', 'cm'],
  ['the first after the last', ['in', 'cm'], 'cm', 'in'],
  ['the first for a unit that is no option', ['in', 'cm'], 'miles', 'in'],
  ['the only one', ['kg'], 'kg', 'kg'],
  ['nothing where there is none to choose', [], 'kg', undefined],
])('a press on a unit asks for %s', (_what, unitOptions, unit, next) => {
  const onUnitChange = jest.fn();
  show(<UnitField fieldName="Height" {...{ unitOptions, unit, onUnitChange }} />);
  fireEvent.press(screen.getByText(unit));
  expect(onUnitChange.mock.calls).toEqual(next ? [[next]] : []);
});

test('a converted value is shown whole, although less can be typed', () => {
  const field = (value: string) => (
    <UnitField fieldName="Weight" unitOptions={['kg']} value={value} maxLength={3} />
  );
  const { rerender } = show(field('68.18'));
  expect(screen.getByDisplayValue('68.18')).toHaveProp('maxLength', 5);
  rerender(field('68'));
  expect(screen.getByDisplayValue('68')).toHaveProp('maxLength', 3);
});

describe('DateField', () => {
  it('reports the date that the picker shows, also when the first one is not on offer', async () => {
    const onDateChange = jest.fn();
    show(
      <DateField fieldName="Starts" min="2026-03-09" onDateChange={onDateChange} testID="date" />,
    );
    expect(screen.getByTestId('date')).toHaveAccessibilityValue({ text: 'Select a date' });
    fireEvent.press(screen.getByTestId('date'));
    fireEvent.press(await screen.findByText('Confirm'));
    expect(onDateChange.mock.calls).toEqual([[new Date(2026, 2, 9)]]);
    expect(screen.queryByText('Confirm')).toBeNull();
  });
});

describe('SelectField', () => {
  const OPTIONS = ['Home', 'Team', 'Me'].map((label, id) => ({ id, label, slug: `s${id}` }));
  const onChange = jest.fn();

  function open(props: Partial<SelectFieldProps>) {
    function Form({ navigation }: ScreenProps) {
      const [selected, setSelected] = useState<SelectOption | SelectOption[] | null>(null);
      const change = (...given: [SelectOption | SelectOption[]]) => {
        onChange(...given);
        setSelected(given[0]);
      };
      return (
        <SelectField
          fieldName="Audience"
          options={OPTIONS}
          navigation={navigation}
          selected={selected}
          {...props}
          onChange={change}
        />
      );
    }
    renderScreen(Form, { screens: { 'Core.SelectModal': SelectModal } });
    fireEvent.press(screen.getByTestId('Audience'));
  }
  const route = () => navigationRef.getCurrentRoute()?.name;

  it('takes one option, whole, and closes; a second press is no second choice', async () => {
    open({ closeModal: true });
    const [team, me] = [screen.getByText('Team'), screen.getByText('Me')];
    act(() => {
      fireEvent.press(team);
      fireEvent.press(me);
    });
    expect(onChange.mock.calls).toEqual([[OPTIONS[1]]]);
    await waitFor(() => expect(route()).toBe('screen'));
    expect(screen.getByText('Team')).toBeOnTheScreen();
  });

  it('collects several options until Done', () => {
    open({ singleSelect: false, isDoneUsed: true });
    fireEvent.press(screen.getByText('Team'));
    fireEvent.press(screen.getByText('Me'));
    fireEvent.press(screen.getByText('Team'));
    expect(onChange).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('Done'));
    expect(onChange.mock.calls).toEqual([[[OPTIONS[2]]]]);
    expect(route()).toBe('screen');
  });

  it('stays open and follows the choice where nothing closes it', () => {
    open({});
    fireEvent.press(screen.getByText('Me'));
    expect(screen.getByRole('radio', { name: 'Me' })).toBeChecked();
    expect(onChange).toHaveBeenCalledTimes(1);
    expect(route()).toBe('Core.SelectModal');
  });
});

test.each([
  ['See https://a.example/b_(c), ok?', 'https://a.example/b_(c)', 'https://a.example/b_(c)'],
  ['(www.a.example/x.)', 'www.a.example/x', 'https://www.a.example/x'],
  ['Ask jo@a.example.', 'jo@a.example', 'mailto:jo@a.example'],
  ['www... or https://… is www.a.example', 'www.a.example', 'https://www.a.example'],
])('finds the link in "%s"', async (text, link, address) => {
  show(<AutoLink text={text} />);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  fireEvent.press(screen.getByText(link));
  await waitFor(() => expect(systemLinks.open).toHaveBeenCalledWith(address));
  expect(systemLinks.open).toHaveBeenCalledTimes(1);
});

it('empties a PIN that was refused', () => {
  const callback = jest.fn();
  let pin: PinDotsHandle | null = null;
  show(<PinDots ref={(handle) => void (pin = handle)} numOfDigits={4} callback={callback} />);
  fireEvent.changeText(screen.getByTestId('pinDots:id/field'), '12');
  act(() => pin!.clearText());
  expect(callback.mock.calls).toEqual([['12'], ['']]);
  expect(screen.getByTestId('pinDots:id/field')).toHaveDisplayValue('');
});

it('polls with the latest callback until it goes', () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = render(<Polling callback={first} interval={0} />);
  act(() => jest.advanceTimersByTime(299999));
  expect(first).not.toHaveBeenCalled();
  rerender(<Polling callback={second} />);
  act(() => jest.advanceTimersByTime(1));
  unmount();
  act(() => jest.advanceTimersByTime(300000));
  jest.useRealTimers();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

test.each([
  ['asks before it makes something public', 0, 0, true],
  ['makes something private at once', 1, 1, false],
])('the visibility switch %s', (_what, isPublic, changes, isAsked) => {
  const makePublic = jest.fn();
  const push = jest.fn();
  const props = { isPublic, makePublic, navigation: { push } as never };
  show(<PublicVisibilitySwitch entityType="event" {...props} />);
  fireEvent(screen.getByRole('switch'), 'valueChange', !isPublic);
  expect(makePublic).toHaveBeenCalledTimes(changes);
  expect(push.mock.calls.length > 0).toBe(isAsked);
});
