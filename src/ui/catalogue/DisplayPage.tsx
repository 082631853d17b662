import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LIST_OPTION_TYPES } from '@/core/constants';
import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, spacing } from '@/theme';

import { AccordionListItem } from '../AccordionListItem';
import { AvatarUpload } from '../AvatarUpload';
import { Button } from '../Button';
import { Card } from '../Card';
import { CheckboxWithInput } from '../CheckboxWithInput';
import { Chip } from '../Chip';
import { CirclesSpinner } from '../CirclesSpinner';
import { ClosableInfoSection } from '../ClosableInfoSection';
import { CloseButton } from '../CloseButton';
import { DisclaimerSection } from '../DisclaimerSection';
import { ErrorBoundary } from '../ErrorBoundary';
import { ExploreItemMeta } from '../ExploreItemMeta';
import { HeaderImageStretchableView } from '../HeaderImageStretchableView';
import { HtmlView } from '../HtmlView';
import { ImageWithLabel } from '../ImageWithLabel';
import { InfoSection } from '../InfoSection';
import { ListOptionPopup } from '../ListOptionPopup';
import { RefreshLoader } from '../RefreshLoader';
import { RemovableItem } from '../RemovableItem';
import { Tag } from '../Tag';
import { Text } from '../Text';

import { LONG_TEXT } from './samples';
import { Specimen, Specimens, State } from './Specimen';

const PICTURE: number = require('../../../assets/editions/tavlin/icon.png');
const press = () => {};

const Notes = () => (
  <>
    <Specimen name="InfoSection" about="Calls for one action.">
      <State name="title and link, long text" isWide>
        <InfoSection
          iconName="clipboard"
          title="How are you today?"
          subtitle="Take the survey"
          onPress={press}
        />
        <InfoSection
          iconName="watch-fitness"
          iconColor={baseColors.primary}
          title={LONG_TEXT}
          subtitle={LONG_TEXT}
          isTouchable
          onPress={press}
        />
      </State>
    </Specimen>
    <Specimen name="DisclaimerSection" about="Why something is asked, or what becomes of it.">
      <State name="with a title and a link" isWide>
        <DisclaimerSection
          title="Your privacy is important"
          message={LONG_TEXT}
          linkMessage="Manage privacy settings"
          linkAction={press}
        />
      </State>
      <State name="light, for dialogs">
        <DisclaimerSection message={LONG_TEXT} modalLightDesign />
      </State>
    </Specimen>
    <Specimen name="ClosableInfoSection" about="A note that the member can put away.">
      <State name="dark with a link, light">
        <ClosableInfoSection
          text={LONG_TEXT}
          onClose={press}
          linkMessage="Read more"
          linkAction={press}
        />
        <ClosableInfoSection text="Tap a day to track it." onClose={press} isLightStyle />
      </State>
    </Specimen>
    <Specimen name="HtmlView" about="Texts with markup; links open in the app or the browser.">
      <State name="paragraphs, a list, links">
        <HtmlView
          hasInlineLinks
          value='<p>Walk <b>30 minutes</b> a day, <i>alone or together</i>.</p><ul><li>Take the stairs</li><li>Read the <a href="https://website.example/walks">routes</a></li></ul>'
        />
      </State>
    </Specimen>
  </>
);

const Labels = () => (
  <>
    <Specimen name="Tag, Chip, RemovableItem" about="Labels; the last two can be taken away.">
      <State name="short and long">
        <View style={styles.wrap}>
          <Tag label="Weekly" />
          <Chip label="Toronto" onDelete={press} />
          <Chip onDelete={press} />
          <RemovableItem text="Walking" onClose={press} />
          <RemovableItem text={LONG_TEXT} onClose={press} />
        </View>
      </State>
    </Specimen>
    <Specimen name="ExploreItemMeta" about="The date or the tags of an explore card.">
      <State name="one text, several, none">
        <ExploreItemMeta iconName="clock" text="Monday, March 9 at 5:30 PM" />
        <ExploreItemMeta
          iconName="apple-alt"
          textArray={['Move', 'Eat', 'Sleep', 'Mind', 'Breathe', 'Recover', 'Together']}
        />
        <ExploreItemMeta iconName="clock" />
      </State>
    </Specimen>
    <Specimen name="ImageWithLabel" about="A picture that says whose it is.">
      <State name="in a carousel, alone">
        {[true, false].map((isCarouselItem) => (
          <ImageWithLabel
            key={String(isCarouselItem)}
            source={PICTURE}
            imageSize={{ width: 300, height: 120 }}
            isCarouselItem={isCarouselItem}
            labelTitle="Northwind Outfitters and Company"
            labelText=" challenge"
          />
        ))}
      </State>
    </Specimen>
    <Specimen name="CloseButton">
      <State name="of a dialog, of a page">
        <View style={styles.wrap}>
          <CloseButton onPress={press} />
          <CloseButton isModal={false} onPress={press} />
        </View>
      </State>
    </Specimen>
  </>
);

function Rows() {
  const [open, setOpen] = useState<number | false>(0);
  const [isTicked, setTicked] = useState(true);
  const [steps, setSteps] = useState('8000');
  return (
    <>
      <Specimen name="AccordionListItem" about="Rows that open to show more.">
        <State name="one open at a time">
          {['How do I earn points?', LONG_TEXT].map((question, index) => (
            <AccordionListItem
              key={question}
              index={index}
              isExpanded={open === index}
              getActiveIndex={(active) => setOpen(active ?? false)}
              itemHeader={<Text size="mdMedium">{question}</Text>}
              itemDetails={
                <Text color={baseColors.grey40} style={styles.details}>
                  {LONG_TEXT}
                </Text>
              }
            />
          ))}
        </State>
      </Specimen>
      <Specimen name="CheckboxWithInput" about="Asks for a number once it is ticked.">
        <State name="ticked, with a warning from 10,000">
          <CheckboxWithInput
            checked={isTicked}
            onPress={() => setTicked(!isTicked)}
            label={<Text>{'Monday, March 9'}</Text>}
            value={steps}
            onChangeText={setSteps}
            maxLength={6}
            inputUnit="steps"
            inputHelper={
              Number(steps) >= 10000 && (
                <Text size="xsRegular" color={baseColors.warnDarker}>
                  {'That is a lot for one day.'}
                </Text>
              )
            }
          />
        </State>
      </Specimen>
      <Specimen name="ListOptionPopup" about="A row of the settings.">
        <State name="settings page, with a value, with an icon, with a switch" isWide>
          <ListOptionPopup title="Account" isSettingsPage type={LIST_OPTION_TYPES.ACTION_BUTTON} />
          <ListOptionPopup title="App version" rightTitle="1.0.0" isSettingsPage />
          <ListOptionPopup
            title="Who sees my profile"
            isTitleFormatted
            rightTitleIcon="lock"
            cutBorder
          />
          <ListOptionPopup
            title="Keep me signed in"
            type={LIST_OPTION_TYPES.SWITCH_BUTTON}
            switchSettings={{ switchButton: true, switched: isTicked, hideChevron: true }}
          />
        </State>
      </Specimen>
    </>
  );
}

const Broken = () => {
  throw new Error('The picture of the day has no address');
};

function Waiting() {
  const [isRefreshing, setRefreshing] = useState(true);
  const [isBusy, setBusy] = useState(false);
  const [isBroken, setBroken] = useState(false);
  const wait = () => {
    setBusy(true);
    setTimeout(() => setBusy(false), 3000);
  };
  return (
    <>
      <Specimen name="RefreshLoader" about="Slides in above a list while it refreshes.">
        <View style={styles.clip}>
          <RefreshLoader
            isRefreshing={isRefreshing}
            renderHeader={() => (
              <Button
                type="whiteOutline"
                label={isRefreshing ? 'Stop' : 'Refresh'}
                onPress={() => setRefreshing(!isRefreshing)}
              />
            )}
          />
        </View>
      </Specimen>
      <Specimen name="CirclesSpinner" about="Blocks everything until the work is done.">
        <Button type="whiteOutline" label="Wait three seconds" onPress={wait} />
        <CirclesSpinner isVisible={isBusy} />
      </Specimen>
      <Specimen name="ErrorBoundary" about="Shows and reports what failed below it.">
        <ErrorBoundary>
          {isBroken ? (
            <Broken />
          ) : (
            <Button type="whiteOutline" label="Fail" onPress={() => setBroken(true)} />
          )}
        </ErrorBoundary>
      </Specimen>
    </>
  );
}

/** Small elements that tell, label, wait and fail. */
export function DisplayPage({ navigation }: { navigation: AppNavigation }) {
  const [isPlaying, setPlaying] = useState(false);
  return (
    <Specimens>
      <Notes />
      <Labels />
      <Rows />
      <Specimen name="Card" about="The white frame of cards; all of it is pressable with onPress.">
        <State name="with its shadow">
          <View style={styles.card}>
            <Card style={styles.inner} onPress={press}>
              <Text>{LONG_TEXT}</Text>
            </Card>
          </View>
        </State>
      </Specimen>
      <Specimen name="AvatarUpload" about="The member's own picture, to replace or delete.">
        <AvatarUpload navigation={navigation} fileChanged={press} deleteFile={press} picture="a" />
      </Specimen>
      <Specimen name="HeaderImageStretchableView" about="A page under a large picture.">
        <State name="with a video's button" isWide>
          <View style={styles.page}>
            <HeaderImageStretchableView
              imageSource={PICTURE}
              imageHeight={200}
              isVideoPlaying={isPlaying}
              onPlayVideo={() => setPlaying(!isPlaying)}
              onImagePress={press}
            >
              <Text style={styles.inner}>{`${LONG_TEXT}\n\n`.repeat(6)}</Text>
            </HeaderImageStretchableView>
          </View>
        </State>
      </Specimen>
      <Waiting />
    </Specimens>
  );
}

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  details: { paddingVertical: spacing.s2 },
  clip: { overflow: 'hidden' },
  card: { minHeight: 120 },
  inner: { padding: spacing.s3 },
  page: { height: 420 },
});
