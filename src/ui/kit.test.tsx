import { FlatList } from 'react-native';
import { Provider } from 'react-redux';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GET_CURRENT_USER } from '@/core/actionTypes';
import type { AppNavigation } from '@/core/navigationRef';
import { createStore } from '@/app/store';
import { configureFontAwesomePro } from '@/theme';
import { renderScreen } from '@test/render';

import * as kit from '.';

import { getInitials } from './Avatar';
import { groups } from './catalogue/groups';

const { Avatar, AvatarList, Button, Carousel, FixedHeader, ListItem, MultiSelectCheck } = kit;
const { Icon, ScrollableTabs, Text, TextSeeMore } = kit;

const NAMES =
  `CirclesSpinner HeaderImageStretchableView HtmlParser IOSKeyboardSpacer WebView HtmlView Svg
  OnAppear VideoPlayer ActionSheetModal NoConnection Layout CreateEntities AlertComponent Alert GlobalToast
  ElementsWrapper Icon Button Input Checkbox Avatar TextSeeMore AutoLink MultiSelectCheck Image Text
  EmptyListSimple SelectModal SelectField UnitField Polling UserAvatarHeader ViewAllButton ScrollableTabs
  AvatarList Switch PublicVisibilitySwitch ImageUploader TouchableItem ProgressCircle FixedHeader PinDots
  DateField NotAvailableContent ProgressBar Highlighter InfoModal InfoSection CreateEntity DisclaimerSection
  ViewAdditional ActionSheet Carousel ClosableInfoSection MultiRowButtons RemovableItem SearchBar CloseButton
  AvatarUpload Card TeamAvatar ErrorBoundary ImageWithLabel HelperModal DeletionWarning Chip ListOptionPopup
  SkeletonContent SkeletonRect AnimateNumber Steps RefreshLoader AppRatingAlerts Tag CheckboxWithInput
  AccordionListItem BarChart CustomTooltip ExploreItemMeta ExploreItemDescription ExploreItemMembers
  ExploreItemTitle ScrollView BlockingLoading ListLoading ListLoadingControlled CalculatingCircles
  AttendeesList AttendeeItem List ListItem Swipeout ListRightIcon`.split(/\s+/);

const navigation = { navigate: jest.fn(), setOptions: jest.fn() };
const asNavigation = navigation as unknown as AppNavigation;

const USER = { userId: 7, avatarURL: 'http://a.example/me.png', firstNameDisplay: 'Amara' };

function show(element: React.ReactElement) {
  const store = createStore();
  store.dispatch({ type: GET_CURRENT_USER.SUCCESS, payload: { data: USER } });
  const wrapper = ({ children }: React.PropsWithChildren) => (
    <Provider store={store as never}>{children}</Provider>
  );
  return render(element, { wrapper });
}

it('has every element under its name', () => {
  expect(NAMES).toHaveLength(94);
  expect(NAMES.filter((name) => !(name in kit) || !kit[name as keyof typeof kit])).toEqual([]);
});

it.each(groups)('draws the page "$title"', async ({ Page }) => {
  configureFontAwesomePro('light');
  const { toJSON } = renderScreen(Page);
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(toJSON()).not.toBeNull();
});

it.each([
  ['madonna', 'MA'],
  ['Jean Luc Picard', 'JL'],
  ['anne-marie dupont', 'AD'],
  ['x', 'X'],
  ['😀', ''],
  ['😀 Ann Lee', 'A'],
  ['Ann  Lee', 'A'],
])('takes the initials of "%s"', (name, initials) => expect(getInitials(name)).toBe(initials));

it('opens the profile behind an avatar, unless something else is asked for', () => {
  const press = jest.fn();
  show(
    <>
      <Avatar name="Priya Raman" id={3} navigation={asNavigation} />
      <Avatar name="Tom Eriksen" navigation={asNavigation} />
      <Avatar name="Ana Herrera" id={5} navigation={asNavigation} onPress={press} />
      <Avatar name="Li Wei" id={6} disablePress onPress={press} />
    </>,
  );
  const buttons = screen.getAllByRole('imagebutton');
  expect(buttons).toHaveLength(3);
  buttons.forEach((button) => fireEvent.press(button));
  const opened = navigation.navigate.mock.calls.map(([, params]) => params);
  expect(opened).toEqual([{ id: 3 }, { id: 7 }]);
  expect(press).toHaveBeenCalledTimes(1);
});

it('shows a picture only where there is a real one', () => {
  show(
    <AvatarList
      members={[
        { id: 1, name: 'Priya Raman', imageURL: 'http://a.example/placeholder_user_3.png' },
        { id: 2, name: 'Tom Eriksen', userImageURL: 'http://a.example/tom.png' },
        { id: 3, firstName: 'Ana', lastName: 'Herrera' },
      ]}
      numMembers={3}
    />,
  );
  expect(screen.queryByText('PR')).toBeTruthy();
  expect(screen.queryByText('TE')).toBeNull();
  expect(screen.queryByText('AH')).toBeTruthy();
  expect(screen.queryByText('3 member(s)')).toBeTruthy();
});

it('keeps a disabled or busy button from acting', () => {
  const press = jest.fn();
  show(
    <>
      <Button label="Off" disabled onPress={press} />
      <Button label="Busy" isLoading onPress={press} />
      <Button onPress={press}>
        {'Week '}
        {2}
      </Button>
    </>,
  );
  for (const label of ['Off', 'Busy', 'Week 2']) fireEvent.press(screen.getByText(label));
  expect(press).toHaveBeenCalledTimes(1);
});

it('ends a row in a chevron unless it is told otherwise', () => {
  const chevrons = (row: React.ReactElement) =>
    show(row)
      .UNSAFE_queryAllByType(Icon)
      .map(({ props }) => props.name);
  expect(chevrons(<ListItem title="Row" />)).toEqual(['chevron-right']);
  expect(chevrons(<ListItem title="Row" rightIcon={<></>} />)).toEqual([]);
  expect(chevrons(<ListItem title="Row" hideChevron />)).toEqual([]);
  expect(chevrons(<ListItem title="Row" rightIcon={{ name: 'check' }} />)).toEqual(['check']);
});

it('marks the active tab, given whole or by its id, and hands out the pressed one', () => {
  const tabs = [
    { id: 1, label: 'About' },
    { id: 2, label: 'Feed' },
  ];
  const press = jest.fn();
  for (const activeTab of [tabs[1], 2]) {
    show(<ScrollableTabs tabs={tabs} activeTab={activeTab} onPress={press} />);
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Feed');
    fireEvent.press(screen.getByText('About'));
    expect(press).toHaveBeenLastCalledWith(tabs[0]);
    screen.unmount();
  }
});

it('reports the whole selection of a list of checks, or the one choice', () => {
  const options = [
    { id: 1, label: 'Sleep' },
    { id: 2, label: 'Stress' },
  ];
  const choose = jest.fn();
  const list = (props: object) => (
    <MultiSelectCheck options={options} onPressCallback={choose} {...props} />
  );
  const { rerender } = show(list({ selected: [options[0]] }));
  fireEvent.press(screen.getByText('Stress'));
  expect(choose).toHaveBeenLastCalledWith(options);
  fireEvent.press(screen.getByText('Sleep'));
  expect(choose).toHaveBeenLastCalledWith([]);
  rerender(list({ selected: options[0], singleSelect: true }));
  fireEvent.press(screen.getByText('Stress'));
  expect(choose).toHaveBeenLastCalledWith(options[1]);
});

it('moves a title into the navigation bar while it is out of view', () => {
  const stateChanged = jest.fn();
  let header: kit.FixedHeaderHandle;
  show(
    <FixedHeader
      title="Events"
      navigation={asNavigation}
      offsetBottom={-160}
      stateChanged={stateChanged}
      onRef={(handle) => {
        header = handle;
      }}
    />,
  );
  const scrollTo = (y: number) =>
    act(() => header.onScroll({ nativeEvent: { contentOffset: { x: 0, y } } } as never));
  scrollTo(100);
  expect(stateChanged).not.toHaveBeenCalled();
  scrollTo(200);
  scrollTo(220);
  scrollTo(0);
  expect(stateChanged.mock.calls).toEqual([[true], [false]]);
  expect(navigation.setOptions.mock.calls).toEqual([[{ title: 'Events' }], [{ title: '' }]]);
});

it('offers the rest of a text only when some is missing', () => {
  const callback = jest.fn();
  show(
    <TextSeeMore numberOfLines={2} callback={callback}>
      {'A long text'}
    </TextSeeMore>,
  );
  const layout = (height: number) =>
    fireEvent(screen.getByText('A long text'), 'layout', { nativeEvent: { layout: { height } } });
  layout(110);
  expect(screen.queryByText('See more')).toBeNull();
  layout(44);
  fireEvent.press(screen.getByText('See more'));
  fireEvent.press(screen.getByText('See less'));
  expect(callback.mock.calls).toEqual([[false], [true]]);
});

it('heads a carousel with its type, and passes on its own title', () => {
  const viewAll = jest.fn();
  const snap = jest.fn();
  const slides = ['One', 'Two', 'Three'];
  show(
    <Carousel
      type="EVENTS"
      activeSlideType="own"
      items={slides}
      renderItem={({ item }) => <Text>{item}</Text>}
      itemWidth={300}
      loop
      count={12}
      viewAllPress={viewAll}
      onSnapToItem={snap}
    />,
  );
  expect(screen.getByText('Events')).toBeTruthy();
  fireEvent.press(screen.getByText('View all 12'));
  expect(viewAll).toHaveBeenCalledWith('', '');
  // Behind the last slide stands a copy of the first one.
  const scroll = (x: number) =>
    fireEvent(screen.getAllByText('Two')[0]!, 'momentumScrollEnd', {
      nativeEvent: { contentOffset: { x, y: 0 } },
    });
  scroll(900);
  scroll(1200);
  expect(snap.mock.calls).toEqual([
    [2, 'EVENTS', 'own'],
    [0, 'EVENTS', 'own'],
  ]);
});

it('comes back to the remembered slide, also where the slides arrive late', () => {
  const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const strip = (items: string[]) => (
    <Carousel
      items={items}
      renderItem={({ item }) => <Text>{item}</Text>}
      itemWidth={300}
      firstItem={2}
    />
  );
  const { rerender } = show(strip([]));
  rerender(strip(['One', 'Two', 'Three']));
  expect(scrollTo.mock.calls).toEqual([[{ offset: 600, animated: false }]]);
});
