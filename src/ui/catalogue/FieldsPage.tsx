import { useState, type ReactNode } from 'react';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, spacing } from '@/theme';

import { AutoLink } from '../AutoLink';
import { Checkbox } from '../Checkbox';
import { DateField } from '../DateField';
import { Input, type InputProps } from '../Input';
import { PinDots } from '../PinDots';
import { PublicVisibilitySwitch } from '../PublicVisibilitySwitch';
import { SelectField, type Selection, type SelectFieldProps } from '../SelectField';
import { Text } from '../Text';
import { UnitField } from '../UnitField';
import { ViewAllButton } from '../ViewAllButton';

import { LONG_TEXT } from './samples';
import { Specimen, Specimens, State } from './Specimen';

/** Keeps what an element reports, as its screen would. */
function Held<T>({ first, children }: { first: T; children: Draw<T> }) {
  const [value, setValue] = useState(first);
  return children(value, setValue);
}
type Draw<T> = (value: T, setValue: (value: T) => void) => ReactNode;

const TypedInput = ({ value = '', ...rest }: InputProps) => (
  <Held first={String(value)}>
    {(text, setText) => <Input {...rest} value={text} onChangeText={setText} />}
  </Held>
);

const OPTIONS = ['Home feed', 'My team', 'Only me'].map((label, id) => ({ id, label }));
const CITIES = Array.from({ length: 2000 }, (_, index) => ({
  id: index,
  label: `Location ${index + 1}`,
}));

type ChoiceProps = Omit<SelectFieldProps, 'onChange' | 'selected'> & { first?: Selection };

const Choice = ({ first = null, ...rest }: ChoiceProps) => (
  <Held<Selection> first={first}>
    {(selected, setSelected) => (
      <SelectField {...rest} selected={selected} onChange={setSelected} />
    )}
  </Held>
);

const Inputs = ({ navigation }: { navigation: AppNavigation }) => (
  <Specimen name="Input" about="Texts and numbers. The error line stands where the gap was.">
    <State name="empty, filled, with a placeholder">
      <TypedInput name="First name" />
      <TypedInput name="Last name" value="Okafor" />
      <TypedInput name="Work e-mail" placeholder="name@company.example" />
    </State>
    <State name="error, and with its border">
      <TypedInput name="E-mail" value="amara@" error="Enter a valid e-mail address" />
      <TypedInput
        name="E-mail"
        value="amara@"
        error="Enter a valid e-mail address"
        showErrorBorder
      />
    </State>
    <State name="not editable, and greyed">
      <TypedInput name="Employee ID" value="NW-2041" editable={false} />
      <TypedInput name="Employee ID" value="NW-2041" editable={false} disabled />
    </State>
    <State name="password, help and a warning">
      <Held<boolean> first>
        {(isHidden, setHidden) => (
          <TypedInput
            name="Password"
            value="walkwell"
            secureTextEntry={isHidden}
            iconMode="custom"
            icon={{
              iconName: isHidden ? 'eye-outline' : 'eye-off-outline',
              iconType: 'material-community',
              callback: () => setHidden(!isHidden),
              accessibilityLabel: isHidden ? 'Show' : 'Hide',
            }}
          />
        )}
      </Held>
      <TypedInput
        name="Waist"
        value="84"
        keyboardType="numeric"
        helperText="Measure just above your hip bones."
        navigation={navigation}
      />
      <TypedInput
        name="Quantity"
        value="90000"
        keyboardType="numeric"
        inputHelper={
          <Text size="xsRegular" color={baseColors.warnDarker}>
            That is a lot of steps for one day.
          </Text>
        }
      />
    </State>
    <State name="several lines, and a long text">
      <TypedInput
        name="Description"
        value={LONG_TEXT}
        multiline
        heightInputContainerStyle={{ height: 120 }}
      />
      <TypedInput name="A label that is far longer than the field can ever be" value={LONG_TEXT} />
    </State>
    <State name="search bar">
      <Held first="Walking">
        {(text, setText) => (
          <Input isSearchBar value={text} onChangeText={setText} clear={() => setText('')} />
        )}
      </Held>
      <TypedInput isSearchBar placeholder="Search" />
    </State>
  </Specimen>
);

const Numbers = () => (
  <Specimen
    name="UnitField"
    about="A number with its unit; a press on the unit takes the next one."
  >
    <State name="two units, one unit, a long unit">
      <Held first="ft">
        {(unit, setUnit) => (
          <UnitField
            fieldName="Height"
            value={5}
            unitOptions={['ft', 'cm']}
            unit={unit}
            onUnitChange={setUnit}
          />
        )}
      </Held>
      <UnitField fieldName="Duration" value={30} unitOptions={['days']} optionsTranslated />
      <UnitField
        fieldName="Quantity"
        value={2}
        unitOptions={['repetitions', 'sets']}
        optionsTranslated
      />
    </State>
  </Specimen>
);

const Dates = () => (
  <Specimen name="DateField" about="A date or a time, out of the phone's own picker.">
    <State name="empty, chosen, time, error, disabled">
      <Held<Date | null> first={null}>
        {(date, setDate) => (
          <DateField
            fieldName="Date of birth"
            date={date}
            onDateChange={setDate}
            testID="kit:id/date"
          />
        )}
      </Held>
      <Held first={new Date(2026, 2, 9, 17, 30)}>
        {(date, setDate) => (
          <>
            <DateField
              fieldName="Start date"
              pickerTitle="Start date"
              date={date}
              dateFormat="MMMM DD, YYYY"
              onDateChange={setDate}
            />
            <DateField
              fieldName="Start time"
              pickerTitle="Start time"
              dateMode="time"
              date={date}
              dateFormat="h:mm A"
              onDateChange={setDate}
              error="The event would end before it starts"
            />
            <DateField fieldName="Ends" date={date} onDateChange={setDate} disabled />
          </>
        )}
      </Held>
    </State>
  </Specimen>
);

const Choices = ({ navigation }: { navigation: AppNavigation }) => (
  <Specimen name="SelectField" about="One choice or several; the options open in a screen.">
    <State name="nothing chosen, one choice, several with Done">
      <Choice fieldName="Audience" options={OPTIONS} {...{ navigation }} closeModal />
      <Choice fieldName="Audience" options={OPTIONS} first={OPTIONS[1]} {...{ navigation }} />
      <Choice
        fieldName="Audiences"
        options={OPTIONS}
        singleSelect={false}
        isDoneUsed
        backButtonVisible
        checkboxType="rounded"
        {...{ navigation }}
      />
    </State>
    <State name="2,000 options, without a prompt">
      <Choice
        fieldName="Location"
        subtitle="Choose the place where you work most days."
        options={CITIES}
        shouldShowMessage={false}
        backButtonVisible
        closeModal
        checkboxType="rounded"
        {...{ navigation }}
      />
    </State>
    <State name="loading, error, disabled">
      <Choice fieldName="Department" options={OPTIONS} isLoading {...{ navigation }} />
      <Choice fieldName="Country" options={OPTIONS} error="Choose a country" {...{ navigation }} />
      <Choice fieldName="Region" options={OPTIONS} disabled {...{ navigation }} />
    </State>
    <State name="long value in the modified design, filter pill">
      <Choice
        fieldName="Activity"
        message={LONG_TEXT}
        isModifiedDesign
        onPress={() => {}}
        {...{ navigation }}
      />
      <Choice fieldName="This week" isFilter onPress={() => {}} {...{ navigation }} />
    </State>
  </Specimen>
);

const Checkboxes = () => (
  <Specimen name="Checkbox" about="Its looks are in Checkbox.TYPES.">
    {Object.values(Checkbox.TYPES).map((type) => (
      <State key={type} name={type}>
        {[true, false].map((isFirst) => (
          <Held key={String(isFirst)} first={isFirst}>
            {(checked, setChecked) => (
              <Checkbox
                type={type}
                checked={checked}
                onChange={() => setChecked(!checked)}
                label="I have read the terms"
                containerStyle={[
                  { justifyContent: 'flex-start' },
                  type === Checkbox.TYPES.button && { backgroundColor: baseColors.secondary },
                ]}
              />
            )}
          </Held>
        ))}
      </State>
    ))}
    <State name="long text, in the danger colour">
      <Checkbox checked onChange={() => {}} label={LONG_TEXT} color={baseColors.dangerDarker} />
    </State>
  </Specimen>
);

/** What members type into, choose from and switch. */
export function FieldsPage({ navigation }: { navigation: AppNavigation }) {
  return (
    <Specimens>
      <Inputs navigation={navigation} />
      <Numbers />
      <Dates />
      <Choices navigation={navigation} />
      <Checkboxes />
      <Specimen name="PinDots" about="A numeric PIN; a press on the dots opens the keyboard.">
        <State name="digits, stars">
          <PinDots numOfDigits={4} callback={() => {}} />
          <PinDots numOfDigits={6} callback={() => {}} obfuscate />
        </State>
      </Specimen>
      <Specimen name="PublicVisibilitySwitch" about="Asks before it opens something to everybody.">
        <State name="private, then public" isWide>
          <Held first={0}>
            {(isPublic, setPublic) => (
              <PublicVisibilitySwitch
                entityType="challenge"
                isPublic={isPublic}
                makePublic={() => setPublic(isPublic ? 0 : 1)}
                navigation={navigation}
              />
            )}
          </Held>
        </State>
      </Specimen>
      <Specimen name="AutoLink" about="Texts that people wrote, with the links in them.">
        <State name="web and e-mail addresses">
          <AutoLink
            text="Routes are on www.website.example/walks (also as a map). Ask walks@website.example."
            onPress={() => {}}
          />
        </State>
        <State name="links drawn by the caller">
          <AutoLink
            text="Read our https://website.example/privacy first."
            renderLink={() => 'privacy notice'}
            onPress={() => {}}
          />
        </State>
      </Specimen>
      <Specimen name="ViewAllButton" about="At the end of a section's title.">
        <State name="alone, with a count, with a text of its own">
          <ViewAllButton touchableStyling={{ alignSelf: 'flex-start', marginBottom: spacing.s5 }} />
          <ViewAllButton
            number={12}
            touchableStyling={{ alignSelf: 'flex-start', marginBottom: spacing.s5 }}
          />
          <ViewAllButton text="Hide" touchableStyling={{ alignSelf: 'flex-start' }} />
        </State>
      </Specimen>
    </Specimens>
  );
}
