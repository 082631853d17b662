/*
 * Draws a page of working samples of the shared UI components, from buttons and texts to progress
 * displays, loading covers and icons. The page component stacks one local function per group, and
 * each group wraps its samples in Specimen blocks, with State naming the variants inside them.
 * Samples are mostly driven by fixed props; the groups that answer to touch hold their values in
 * their own useState, so a press in one group does not redraw its siblings. Nothing is stored
 * outside these components, so a fresh mount starts again from the initial values. The navigation
 * object is needed by the header sample alone.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { appFonts, baseColors, spacing } from '@/theme';

import { AnimateNumber } from '../AnimateNumber';
import { BarChart } from '../BarChart';
import { BlockingLoading } from '../BlockingLoading';
import { Button, type ButtonKind } from '../Button';
import { CalculatingCircles } from '../CalculatingCircles';
import { CustomTooltip } from '../CustomTooltip';
import { ExploreItemDescription } from '../ExploreItemDescription';
import { ExploreItemTitle } from '../ExploreItemTitle';
import { FixedHeader, type FixedHeaderHandle } from '../FixedHeader';
import { Highlighter } from '../Highlighter';
import { HtmlParser } from '../HtmlParser';
import { Icon } from '../Icon';
import { Layout } from '../Layout';
import { ListLoading } from '../ListLoading';
import { MultiRowButtons } from '../MultiRowButtons';
import { ProgressBar } from '../ProgressBar';
import { ProgressCircle } from '../ProgressCircle';
import { ScrollableTabs } from '../ScrollableTabs';
import { SearchBar } from '../SearchBar';
import { SkeletonContent, SkeletonRect } from '../Skeleton';
import { Steps } from '../Steps';
import { Switch } from '../Switch';
import { Text } from '../Text';
import { TextSeeMore } from '../TextSeeMore';
import { ViewAdditional } from '../ViewAdditional';

import { LONG_TEXT } from './samples';
import { Specimen, Specimens, State } from './Specimen';

/**
 * Shared handler for samples that must count as pressable but have nothing to do. Defined once for
 * the module, it keeps the same identity across renders.
 */
const press = () => {};

/**
 * Each string serves as the type, the visible label and the React key, so an entry may appear only
 * once. The ButtonKind[] type makes the compiler reject a kind that Button no longer has, but it
 * does not demand completeness: a new kind has to be added here by hand.
 */
const KINDS: ButtonKind[] = [
  'primary',
  'secondary',
  'outlined',
  'whiteOutline',
  'text',
  'negative',
];

/**
 * Shows that one look can be reached by several routes. Disabled comes from the disabled prop,
 * from that prop with halfOpacityButton, or from the type alone; busy comes from the processing
 * type or from isLoading on another kind. These samples carry no onPress, and the row of sizes
 * leaves the type to the component's default.
 */
function Buttons() {
  // The list of sizes needs "as const": without it the mapped value would widen to string and lose
  // its literal type. The button that holds just an icon has no label text, so its
  // accessibilityLabel is what a screen reader can announce. The last sample passes a null type
  // and brings its background and text colour itself.
  return (
    <Specimen name="Button" about="One primary button a screen; the others step back.">
      <State name="kinds">
        <View style={styles.column}>
          {KINDS.map((kind) => (
            <Button key={kind} type={kind} label={kind} onPress={press} />
          ))}
        </View>
      </State>
      <State name="disabled: by property, with its own colours at half opacity, by kind">
        <View style={styles.column}>
          <Button label="Continue" disabled />
          <Button type="whiteOutline" label="Continue" disabled halfOpacityButton />
          <Button type="disabled" label="Continue" />
        </View>
      </State>
      <State name="busy">
        <View style={styles.column}>
          <Button type="processing" label="Save" />
          <Button type="outlined" isLoading label="Save" />
          <Button type="processing" spinnerLabel="Joining" spinnerColor={baseColors.secondary} />
        </View>
      </State>
      <State name="sizes">
        <View style={styles.row}>
          {(['xsmall', 'small', 'medium', 'large'] as const).map((size) => (
            <Button key={size} size={size} label={size} onPress={press} />
          ))}
        </View>
      </State>
      <State name="with an icon, behind the text, alone, with a long text">
        <View style={styles.column}>
          <Button
            icon={<Icon name="user-plus" size={spacing.s4} color={baseColors.white} />}
            label="Invite colleagues"
            onPress={press}
          />
          <Button
            type="whiteOutline"
            buttonContent={styles.reversed}
            icon={<Icon name="angle-right" size={spacing.s4} color={baseColors.secondary} />}
            label="View all partners"
            onPress={press}
          />
          <Button type="text" accessibilityLabel="Close" onPress={press}>
            <Icon name="times" size={spacing.s5} color={baseColors.secondary} />
          </Button>
          <Button type="outlined" label={LONG_TEXT} onPress={press} />
        </View>
      </State>
      <State name="no kind: the caller's own look">
        <Button
          type={null}
          label="Continue with Apple"
          onPress={press}
          style={{ backgroundColor: baseColors.apple }}
          textStyle={{ color: baseColors.white }}
        />
      </State>
    </Specimen>
  );
}

/**
 * The string is split at single spaces, so a doubled space would add an empty name and a repeated
 * name would clash as a React key. The names are plain strings that the compiler does not check.
 * Every entry is drawn three times, once each in light, regular and solid.
 */
const GLYPHS =
  'alarm-clock angle-down apple-alt arrow-circle-up award bell briefcase bullseye-arrow camera chart-line check check-circle clock coins comment-dots envelope exclamation-circle external-link help-circle lock mobile plus plus-circle question question-circle search shoe-prints shopping-cart square stars times times-circle trash trash-alt user user-chart user-check user-circle user-clock user-friends user-plus watch watch-fitness wifi-slash bookmark caret-down check-square circle exclamation-triangle pause play sparkles star calendar hand-paper hourglass-half lightbulb link long-arrow-up sync-alt minus-circle calendar-alt edit ellipsis-h flag-checkered location-arrow thumbs-up walking home-alt compass bars'.split(
    ' ',
  );

/**
 * Maps an icon family to one glyph name from that family. Object.entries turns each pair into an
 * Icon, with the property name as both iconSet and React key. The glyph may therefore repeat, as
 * heart does under EvilIcons and Octicons, while a family can hold just one sample.
 */
const FAMILY_ICONS = {
  Entypo: 'leaf',
  EvilIcons: 'heart',
  Feather: 'calendar',
  FontAwesome: 'bullseye',
  Foundation: 'trees',
  IcoMoon: 'Breathe',
  Ionicons: 'walk',
  MaterialCommunityIcons: 'record-circle',
  MaterialIcons: 'restaurant',
  Octicons: 'heart',
  SimpleLineIcons: 'cup',
  Zocial: 'google',
};

/**
 * The outer loop walks the three weights and the inner one the whole glyph list, which makes it
 * easy to compare one name across weights. Each glyph has its own name as accessibilityLabel, so
 * it can be identified without recognising the drawing.
 */
function Icons() {
  // The mixed state passes type spellings such as "font-awesome", "fa" with a separate fill, and
  // "material-community" in place of the weights used above. The name no-such-glyph is meant to be
  // unknown, as it shows what Icon draws when a lookup fails; a real name there would defeat the
  // sample.
  return (
    <Specimen name="Icon">
      {(['light', 'regular', 'solid'] as const).map((type) => (
        <State key={type} name={type}>
          <View style={styles.icons}>
            {GLYPHS.map((name) => (
              <Icon key={name} name={name} type={type} size={22} accessibilityLabel={name} />
            ))}
          </View>
        </State>
      ))}
      <State name="brands; the names of icon descriptions; a name that no set knows">
        <View style={styles.icons}>
          {['apple', 'facebook-square', 'google'].map((name) => (
            <Icon key={name} name={name} type="brands" />
          ))}
          <Icon name="chevron-right" type="font-awesome" />
          <Icon name="star" type="fa" fill="solid" />
          <Icon name="eye-outline" type="material-community" />
          <Icon name="no-such-glyph" />
        </View>
      </State>
      <State name="further families">
        <View style={styles.icons}>
          {Object.entries(FAMILY_ICONS).map(([family, name]) => (
            <Icon key={family} iconSet={family} name={name} color={baseColors.secondary} />
          ))}
        </View>
      </State>
    </Specimen>
  );
}

/**
 * The id is the position in the list, so About is 0 and Progress is 1. Reordering or inserting
 * labels renumbers the tabs and also changes which one the index in Choices picks at the start.
 */
const TABS = ['About', 'Progress', 'Feed', 'Leaderboard', 'My team'].map((label, id) => ({
  id,
  label,
}));
/**
 * These ids are strings, unlike the numeric ones in TABS. ALL must stay equal to the initial
 * reaction in Choices, or no entry would match at first. The labels are fixed text, so the total
 * of 12 has to be kept equal to 8 plus 4 by hand. The icon elements are created once, when the
 * module loads.
 */
const REACTIONS = [
  { id: 'ALL', label: 'All 12' },
  { id: 'clap', label: '8', icon: <Icon name="thumbs-up" size={spacing.s3} /> },
  { id: 'star', label: '4', icon: <Icon name="star" size={spacing.s3} /> },
];

/**
 * The interactive samples are controlled: the value lives here, goes down as a prop and comes back
 * through a callback. The two tab strips show both forms that activeTab accepts, since the first
 * is given the whole tab object and the second just an id.
 */
function Choices() {
  // Starts on Progress, the second entry. The exclamation mark tells the compiler that the index
  // exists, which holds as long as TABS has at least two labels.
  const [tab, setTab] = useState(TABS[1]!);
  const [reaction, setReaction] = useState<string>('ALL');
  // One flag drives two switches, the second showing its opposite, so exactly one of them is on.
  // Both handlers ignore the value the switch reports and flip the flag. With isOn true, pressing
  // either one sets false, which turns One off and Other on.
  const [isOn, setOn] = useState(true);
  // Belongs to the first search bar, where typing replaces it and clearing sets it back to an
  // empty string. The second bar has a constant value and handlers that do nothing, so nothing
  // here ever changes its text.
  const [search, setSearch] = useState('');
  // Holds the id of a button, not its label. The initial m selects "Every week"; an id that is
  // missing from the buttons array would leave none selected.
  const [size, setSize] = useState('m');
  return (
    <>
      <Specimen name="ScrollableTabs">
        <State name="wider than the screen" isWide>
          <ScrollableTabs tabs={TABS} activeTab={tab} onPress={setTab} />
        </State>
        <State name="reactions" isWide>
          <ScrollableTabs
            tabs={REACTIONS}
            activeTab={reaction}
            onPress={({ id }) => setReaction(id)}
            isFilterEmojiModal
          />
        </State>
      </Specimen>
      <Specimen name="SearchBar">
        <State name="empty, or as you type">
          <SearchBar value={search} onChangeText={setSearch} onClear={() => setSearch('')} />
        </State>
        <State name="with a text and a way out">
          <SearchBar value="Yoga" onCancel={press} onClear={press} />
        </State>
      </Specimen>
      <Specimen name="Switch">
        <State name="on and off; disabled">
          <View style={styles.row}>
            <Switch value={isOn} onValueChange={() => setOn(!isOn)} accessibilityLabel="One" />
            <Switch value={!isOn} onValueChange={() => setOn(!isOn)} accessibilityLabel="Other" />
            <Switch value disabled accessibilityLabel="Disabled" />
          </View>
        </State>
      </Specimen>
      <Specimen name="MultiRowButtons">
        <MultiRowButtons
          buttons={[
            { id: 's', label: 'Every day' },
            { id: 'm', label: 'Every week' },
            { id: 'l', label: 'Every month' },
            { id: 'x', label: 'Once' },
          ]}
          selected={size}
          onPress={({ id }) => setSize(id)}
        />
      </Specimen>
    </>
  );
}

/**
 * One figure per day, read by the index that the chart reports. The details multiply it by 50, so
 * 100 reads as "5000 steps" and a zero day as "0 steps".
 */
const WEEK = [40, 100, 0, 65, 20, 0, 0];

/**
 * The bars and circles take literal percentages, including both ends of the range, 0 and 100. The
 * text inside a circle is a separate child and is not derived from fill, so the 65% written there
 * has to be changed together with the fill of 65.
 */
function Progress() {
  // Index of the selected bar, or null when none is selected. The details' visibility and text
  // both derive from it, so they cannot disagree. The tests compare with null because 0 is a valid
  // bar: index 0 gives 40 times 50, "2000 steps", where a truthiness test would hide it.
  const [bar, setBar] = useState<number | null>(1);
  // The target that AnimateNumber is given. Each press adds 250 to the value of the current
  // render, so it goes from 1280 to 1530 and then 1780, with no upper limit.
  const [value, setValue] = useState(1280);
  return (
    <>
      <Specimen name="ProgressBar">
        <State name="0, 40 and 100 percent">
          <View style={styles.column}>
            <ProgressBar filledPercentage={0} />
            <ProgressBar filledPercentage={40} />
            <ProgressBar filledPercentage={100} filledColor={baseColors.primary} />
          </View>
        </State>
        <State name="animated, with its figure">
          <ProgressBar filledPercentage={65} height={spacing.s2} isAnimated showPercentages />
        </State>
      </Specimen>
      <Specimen name="ProgressCircle">
        <State name="whole, full, and open at the bottom">
          <View style={styles.row}>
            <ProgressCircle size={72} width={6} fill={65} tintColor={baseColors.primary}>
              <Text size="mdBold">65%</Text>
            </ProgressCircle>
            <ProgressCircle size={72} width={6} fill={100}>
              <Icon name="check" color={baseColors.secondary} />
            </ProgressCircle>
            <ProgressCircle size={120} width={10} fill={40} cropDegree={110}>
              <Text size="lgBold">Level 4</Text>
            </ProgressCircle>
          </View>
        </State>
      </Specimen>
      <Specimen name="BarChart" about="One week; a pressed bar tells its figures.">
        <State name="a day is selected">
          <BarChart
            data={WEEK}
            isDaily
            barIndex={bar}
            isShowBarDetails={bar !== null}
            dayState={bar === null ? '' : `${WEEK[bar]! * 50} steps`}
            changeBarIndex={setBar}
            hideBarDetails={() => setBar(null)}
          />
        </State>
        <State name="no activity">
          <BarChart data={[]} hasProgressPerPeriod={false} noActivityTitle="No activity" />
        </State>
      </Specimen>
      <Specimen name="AnimateNumber">
        <View style={styles.row}>
          <AnimateNumber value={value} style={appFonts.xxlBold} />
          <Button isSmall type="outlined" label="+ 250" onPress={() => setValue(value + 250)} />
        </View>
      </Specimen>
      <Specimen name="Steps">
        <Steps count={5} current={1} />
      </Specimen>
    </>
  );
}

/**
 * Each cover sits in a box of fixed height that clips its content, which keeps an overlay filling
 * its parent inside that box. The toggle button stands outside the boxes and so stays within reach
 * while a cover is shown.
 */
function Waiting() {
  // Decides whether the second cover is mounted at all, instead of switching its isLoading prop.
  // Showing it again therefore creates a new instance, and the button's label follows the same
  // flag.
  const [isBlocked, setBlocked] = useState(false);
  // The skeleton shapes are placed by hand inside a height of 64. The 64 by 64 square becomes a
  // circle through its 50% radius, and the lines start at x 80, which leaves a gap of 16. They
  // span 8 to 24 and 36 to 52 vertically; a shape beyond 64 would fall outside the drawing.
  return (
    <>
      <Specimen
        name="BlockingLoading"
        about="Covers the screen while something must be waited for."
      >
        <View style={styles.covered}>
          <Text>The screen below stays drawn.</Text>
          <BlockingLoading isLoading messageComponent="Sending invitations" />
        </View>
        <Button
          type="whiteOutline"
          label={isBlocked ? 'Hide it' : 'Show without a message'}
          onPress={() => setBlocked(!isBlocked)}
        />
        {isBlocked && (
          <View style={styles.covered}>
            <BlockingLoading isLoading />
          </View>
        )}
      </Specimen>
      <Specimen name="ListLoading">
        <ListLoading />
      </Specimen>
      <Specimen name="CalculatingCircles">
        <View style={styles.row}>
          <CalculatingCircles />
          <CalculatingCircles width={20} color={baseColors.primary} />
        </View>
      </Specimen>
      <Specimen name="SkeletonContent" about="Drawn in the shapes of what is on its way.">
        <SkeletonContent width="100%" height={64}>
          <SkeletonRect width={64} height={64} rx="50%" />
          <SkeletonRect x={80} y={8} width="50%" height={16} rx={4} />
          <SkeletonRect x={80} y={36} width="66.6%" height={16} rx={4} />
        </SkeletonContent>
        <State name="on a dark surface" isDark>
          <SkeletonContent isDark width="100%" height={24}>
            <SkeletonRect width="100%" height={24} rx={12} />
          </SkeletonContent>
        </State>
      </Specimen>
    </>
  );
}

/**
 * The folding samples differ in the length of their text: the same two-line limit is applied to a
 * long text and to a short one that should fit. In the title sample, the em key of tagsStyle has
 * to match the tag written in the text, or the colour would not apply.
 */
function Texts() {
  // In the nested sample the blank after "on" lies inside a string literal, because JSX drops
  // whitespace at the end of a line and the words would otherwise run together. The same rule lets
  // the full stop on its own line follow the inner text directly.
  return (
    <>
      <Specimen name="Text">
        <View>
          {(['xxlBold', 'xlBold', 'lgBold', 'mdBold', 'mdRegular', 'smRegular'] as const).map(
            (size) => (
              <Text key={size} size={size}>
                {size}
              </Text>
            ),
          )}
          <Text size="mdRegular">
            {'A piece of a text takes on '}
            <Text size="mdBold" color={baseColors.secondary}>
              what it does not set
            </Text>
            .
          </Text>
        </View>
      </Specimen>
      <Specimen name="TextSeeMore">
        <State name="folded">
          <TextSeeMore numberOfLines={2}>{LONG_TEXT}</TextSeeMore>
        </State>
        <State name="with the control in the last line">
          <View style={{ backgroundColor: baseColors.grey85 }}>
            <TextSeeMore numberOfLines={2} greyGradient>
              {LONG_TEXT}
            </TextSeeMore>
          </View>
        </State>
        <State name="short, so that nothing is folded">
          <TextSeeMore numberOfLines={2}>Walk more.</TextSeeMore>
        </State>
      </Specimen>
      <Specimen name="HtmlParser">
        <HtmlParser html="<p>Bring <b>water</b> and <em>good shoes</em>.</p><ul><li>Meet at 9</li><li>Back at noon</li></ul>" />
      </Specimen>
      <Specimen name="ExploreItemTitle, ExploreItemDescription">
        <View>
          <ExploreItemTitle
            text="Ten minutes of <em>breathing</em>"
            tagsStyle={{ em: { color: baseColors.secondary } }}
          />
          <ExploreItemDescription text={LONG_TEXT} />
        </View>
      </Specimen>
      <Specimen name="Highlighter">
        <Highlighter textToHighlight="Morning yoga for beginners" searchWords={['yoga']} />
      </Specimen>
      <Specimen name="ViewAdditional">
        <View style={styles.row}>
          <ViewAdditional text="View all" number={12} onPress={press} />
          <ViewAdditional text="View all" number={0} onPress={press} />
        </View>
      </Specimen>
      <Specimen name="CustomTooltip">
        <CustomTooltip text="Your points appear here" />
      </Specimen>
    </>
  );
}

/** The large title, which moves into the navigation bar. */
function Header({ navigation }: { navigation: AppNavigation }) {
  // The handle arrives through onRef, so it is undefined during the first render and onScroll is
  // not yet attached. It is kept in state because storing it must cause another render, which then
  // passes the handler to the scroll view; a ref would change silently and leave the scroll view
  // without it.
  const [header, setHeader] = useState<FixedHeaderHandle>();
  // The box has a fixed height, so the two long texts give it something to scroll.
  // nestedScrollEnabled matters on Android when a scroll view lies inside another one. The
  // throttle asks for at most about one scroll event every 100 milliseconds.
  return (
    <Specimen name="FixedHeader" about="Scroll the box: the title moves into the navigation bar.">
      <Animated.ScrollView
        nestedScrollEnabled
        onScroll={header?.onScroll}
        scrollEventThrottle={100}
        style={[styles.scroller, { borderColor: baseColors.grey70 }]}
      >
        <FixedHeader title="My challenges" navigation={navigation} onRef={setHeader} />
        <Text>{LONG_TEXT}</Text>
        <Text>{LONG_TEXT}</Text>
      </Animated.ScrollView>
      <State name="Layout.FixedModalFooterButton" isWide>
        <Layout.FixedModalFooterButton>
          <Button label="Next" onPress={press} />
        </Layout.FixedModalFooterButton>
      </State>
    </Specimen>
  );
}

/** Texts, buttons, icons, tabs, progress and loading. */
export function GeneralPage({ navigation }: { navigation: AppNavigation }) {
  // The order here is the order on the page. The groups share no state, so they can be moved or
  // removed one by one. Icons comes last, which keeps its three full glyph grids from pushing the
  // other groups down.
  return (
    <Specimens>
      <Buttons />
      <Texts />
      <Choices />
      <Progress />
      <Waiting />
      <Header navigation={navigation} />
      <Icons />
    </Specimens>
  );
}

/**
 * reversed puts a button's icon behind its text and pushes the two to opposite edges. covered
 * needs both its height and its hidden overflow to confine a loading cover, and scroller needs its
 * height so that its content can overflow.
 */
const styles = StyleSheet.create({
  column: { gap: spacing.s2 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s3 },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  covered: { height: 120, overflow: 'hidden' },
  scroller: {
    height: 160,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: spacing.s1,
  },
});
