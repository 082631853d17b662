/*
 * Shows rows, selectable lists, wizard steps, carousels and the messages for empty or unavailable
 * content. Each interactive group is a local function with its own state, and the page component
 * stacks them and adds the static samples inline. Selections are kept as the option objects
 * themselves and not as ids, so what a list reports can be passed straight back to it. The
 * carousel is the exception to this flow of props, as its buttons move it through a handle.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getChevronRight } from '@/core/constants';
import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, spacing, windowSize } from '@/theme';

import { Avatar } from '../Avatar';
import { Button } from '../Button';
import { Carousel, type CarouselHandle } from '../Carousel';
import { CreateEntities, type ChoiceEntry } from '../CreateEntities';
import { CreateEntity } from '../CreateEntity';
import { EmptyListSimple } from '../EmptyListSimple';
import { Icon } from '../Icon';
import { ListItem } from '../ListItem';
import { ListRightIcon } from '../ListRightIcon';
import { MultiSelectCheck, type CheckOption } from '../MultiSelectCheck';
import { NotAvailableContent } from '../NotAvailableContent';
import { Swipeout } from '../Swipeout';
import { Text } from '../Text';

import { LONG_TEXT } from './samples';
import { Specimen, Specimens, State } from './Specimen';

/**
 * Numeric id of the bundled bitmap, used as the picture of the CreateEntity sample.
 */
const LOGO: number = require('../../../assets/editions/tavlin/icon.png');

/**
 * Makes rows and links pressable without any effect.
 */
const press = () => {};

function Rows() {
  // A row can be described by props or built from children. The first state uses titles, icons and
  // dividers as props; the second nests Content, Title, Subtitle and Chevron inside the same
  // component. The last row of the first state gives title and subtitle different line limits, one
  // and two, for the same long text.
  return (
    <Specimen name="ListItem">
      <State name="pressable, with values, without a chevron, long texts" isWide>
        <ListItem title="Notifications" onPress={press} bottomDivider />
        <ListItem
          leftIcon={<Icon name="walking" color={baseColors.primary} />}
          title="Walking"
          subtitle="4,200 steps"
          rightTitle="42 pts"
          chevron={getChevronRight()}
          onPress={press}
          bottomDivider
        />
        <ListItem
          leftIcon={<Avatar name="Priya Raman" disablePress />}
          title="Priya Raman"
          subtitle="Design"
          hideChevron
          bottomDivider
        />
        <ListItem
          title={LONG_TEXT}
          numberOfLines={1}
          subtitle={LONG_TEXT}
          subtitleNumberOfLines={2}
          rightIcon={<ListRightIcon color={baseColors.secondary} />}
          onPress={press}
        />
      </State>
      <State name="made of its parts" isWide>
        <ListItem onPress={press} pad={0}>
          <ListItem.Content>
            <ListItem.Title>Connect a device</ListItem.Title>
            <ListItem.Subtitle>Your steps count by themselves</ListItem.Subtitle>
          </ListItem.Content>
          <ListItem.Chevron name="angle-right" type="font-awesome" />
        </ListItem>
      </State>
    </Specimen>
  );
}

/**
 * The red area is only the drawing of the action; the press belongs to the entry in Swipeout's
 * right array. As that handler does nothing, the row is still there after Delete is pressed.
 */
function SwipeRow() {
  const trash = (
    <View style={[styles.trash, { backgroundColor: baseColors.danger }]}>
      <Icon
        name="trash"
        type="light"
        size={spacing.s7}
        color={baseColors.white}
        accessibilityLabel="Delete"
      />
    </View>
  );
  // The action takes a quarter of the window, so 100 on a window 400 wide. The white background is
  // handed to Swipeout, while the red comes from the component it reveals.
  return (
    <Specimen name="Swipeout" about="Swipe the row to the left.">
      <View style={styles.wide}>
        <Swipeout
          right={[{ component: trash, onPress: press }]}
          buttonWidth={windowSize.width / 4}
          backgroundColor={baseColors.white}
          autoClose
        >
          <ListItem title="Swimming" subtitle="30 minutes" hideChevron bottomDivider />
        </Swipeout>
      </View>
    </Specimen>
  );
}

/**
 * The ids must differ, and the order matters too: the single-choice samples take the first two
 * entries, and the initial selections are picked by index.
 */
const TOPICS: CheckOption[] = [
  { id: 1, label: 'Sleep' },
  { id: 2, label: 'Nutrition', subtitle: 'What to eat, and when' },
  { id: 3, label: LONG_TEXT, headTitle: 'Stress' },
];

function Checks() {
  // An array, because several options can be chosen at once. It starts with Nutrition alone.
  const [chosen, setChosen] = useState<CheckOption[]>([TOPICS[1]!]);
  // A single option, matching what the callback delivers under singleSelect. Both single-choice
  // lists share it, so choosing in one also moves the mark in the other. The initial entry, Sleep,
  // has to be among the two that slice(0, 2) keeps.
  const [one, setOne] = useState<CheckOption>(TOPICS[0]!);
  return (
    <Specimen name="MultiSelectCheck">
      <State name="several can be chosen">
        <MultiSelectCheck options={TOPICS} selected={chosen} onPressCallback={setChosen} />
      </State>
      <State name="one can be chosen">
        <MultiSelectCheck
          options={TOPICS.slice(0, 2)}
          selected={one}
          onPressCallback={setOne}
          singleSelect
          checkboxType="rounded"
        />
      </State>
      <State name="one, with a lone mark">
        <MultiSelectCheck
          options={TOPICS.slice(0, 2)}
          selected={one}
          onPressCallback={setOne}
          singleSelect
          checkboxType="simple"
        />
      </State>
    </Specimen>
  );
}

/**
 * The entries feed both wizard samples. Only the second sets leftIconColor, so the first shows the
 * icon without a colour of its own.
 */
const CHOICES: ChoiceEntry[] = [
  {
    id: 1,
    name: 'Goal',
    description: 'Everyone reaches a target together',
    leftIcon: 'trophy-alt',
  },
  {
    id: 2,
    name: 'Competition',
    description: 'Whoever does most comes first',
    leftIcon: 'award',
    leftIconColor: baseColors.colourBonus,
  },
];

function Wizard() {
  // Shared by both samples, so a press on the page also moves the check mark in the small list
  // below. The active row is found with ===, which means the entry object itself must come back; a
  // copy with the same id would mark no row.
  const [chosen, setChosen] = useState(CHOICES[0]);
  return (
    <Specimen name="CreateEntities" about="The steps of the wizards.">
      <State name="Page" isWide>
        <CreateEntities.Page
          title="What kind of challenge?"
          subtitle="You can invite others in the last step."
          items={CHOICES}
          onPress={setChosen}
        />
      </State>
      <State name="ListItem, small, one of them active">
        {CHOICES.map((item) => (
          <CreateEntities.ListItem
            key={item.id}
            item={item}
            isSmall
            isActive={item === chosen}
            iconName={item === chosen ? 'check' : 'empty'}
            onPress={setChosen}
          />
        ))}
      </State>
    </Specimen>
  );
}

/**
 * Plain strings, so each slide's data is also its text.
 */
const SLIDES = ['Walk 10,000 steps', 'Drink more water', 'Sleep eight hours', 'Stretch daily'];

/**
 * Defined outside the component, so both carousels get the same function on each render. It may
 * use styles, which is declared further down, because it runs only after the whole module has been
 * evaluated.
 */
const renderSlide = ({ item }: { item: string }) => (
  <View style={[styles.slide, { backgroundColor: baseColors.contextLightest }]}>
    <Text size="lgBold">{item}</Text>
  </View>
);

function Carousels() {
  // A ref suffices here because the handle is read when a button is pressed and never while
  // drawing. It is null until the carousel hands it over, and the optional calls turn an earlier
  // press into nothing.
  const strip = useRef<CarouselHandle>(null);
  // The count of 12 is passed as a figure of its own and is not taken from the four slides. In the
  // second carousel an item is as wide as the window, which leaves room for one slide at a time.
  // The loading sample has an empty list, so whatever it shows comes from the skeleton and the
  // header.
  return (
    <Specimen name="Carousel">
      <State name="with a default title, a link and its count" isWide>
        <Carousel
          type="CHALLENGES"
          items={SLIDES}
          renderItem={renderSlide}
          viewAllPress={press}
          count={12}
          separator
        />
      </State>
      <State name="endless, moved by buttons, one slide in the middle" isWide>
        <Carousel
          title="Tips"
          items={SLIDES}
          renderItem={renderSlide}
          loop
          itemWidth={windowSize.width}
          onRef={(handle) => {
            // The braces keep the arrow function from returning the handle. It is a new function
            // on each render but writes to the same ref.
            strip.current = handle;
          }}
        />
        <View style={styles.buttons}>
          <Button isSmall type="text" label="Back" onPress={() => strip.current?.snapToPrev()} />
          <Button isSmall type="text" label="Next" onPress={() => strip.current?.snapToNext()} />
        </View>
      </State>
      <State name="loading" isWide>
        <Carousel title="Events" items={[]} isLoading hasLoadingSkeleton viewAllPress={press} />
      </State>
    </Specimen>
  );
}

/** Rows, empty lists and carousels. */
export function ListsPage(_: { navigation: AppNavigation }) {
  // The parameter is accepted but not read, which keeps the signature equal to that of the sibling
  // pages. The three empty lists show the defaults, an icon and message of the caller's, and a
  // message without an icon.
  return (
    <Specimens>
      <Rows />
      <SwipeRow />
      <Checks />
      <Wizard />
      <Carousels />
      <Specimen name="EmptyListSimple">
        <EmptyListSimple />
        <EmptyListSimple iconName="bookmark" message={LONG_TEXT} />
        <EmptyListSimple isIconHidden message="No matches found" />
      </Specimen>
      <Specimen name="NotAvailableContent">
        <NotAvailableContent text="The content you're trying to view is not currently available." />
      </Specimen>
      <Specimen name="CreateEntity">
        <View style={styles.wide}>
          <CreateEntity
            entityName="Events"
            title="There are no events to join right now. Why not create one?"
            subtitle="Events can be invite-only or open to anyone."
            buttonLabel="Create an event"
            buttonHandler={press}
            image={LOGO}
            viewAllPress={press}
            separator
          />
        </View>
      </Specimen>
    </Specimens>
  );
}

/**
 * wide uses a negative margin to extend its content by spacing.s3 on both sides. It reaches the
 * edge exactly only where the surrounding padding has the same size, so the two belong together.
 * trash needs its flex to fill the area that Swipeout gives the action.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -spacing.s3 },
  trash: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  slide: {
    height: 120,
    marginLeft: spacing.s3,
    padding: spacing.s3,
    borderRadius: spacing.s1,
    justifyContent: 'flex-end',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
