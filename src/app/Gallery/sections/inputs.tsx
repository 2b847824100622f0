/*
 * Shows text boxes, ticks, date pickers, a question form and bottom sheets, as one section of a
 * gallery. Each group is a component with its own state, so typing in one does not render the
 * others again. The inputs are controlled: a value goes down as a prop and comes back through a
 * callback that stores it. Nothing is saved beyond that state, so leaving the section brings back
 * the starting values.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { assetIndex } from '@/assets/images';
import {
  BottomSheetStack,
  BottomSheetTextInput,
  DynamicBottomSheet,
  DynamicBottomSheetStack,
} from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { DatePicker } from '@/kit/DatePicker';
import { InputQuestion, type UserInputField } from '@/kit/Questions';
import { Switch } from '@/kit/Switch';
import { Text } from '@/kit/Text';
import { INPUT_TYPE, type InputType, TextInputBox } from '@/kit/TextInputBox';

export const title = 'Inputs, questions and sheets';

const GAP = { gap: 16 };
/**
 * Without as const the direction would widen to string, which the style type of a View does not
 * accept; GAP holds just a number and needs no such help.
 */
const ROW = { flexDirection: 'row', gap: 16 } as const;

/**
 * The Record type demands an example for each input type, so adding a type fails to compile until
 * it has one here. Most are plain digits without separators, while the phone number comes already
 * formatted.
 */
const EXAMPLES: Record<InputType, string> = {
  CURRENCY: '1234567.5',
  NUMBER: '12500',
  TEXT: 'Sketch books for the studio',
  SSN: '123456789',
  EIN: '123456789',
  ZIP: '941031234',
  PHONE_NUMBER: '(555) 123-4567',
};

const Boxes = () => {
  // One record holds the text of all typed boxes. A change copies it and replaces a single key, so
  // the other boxes keep what they show. Numbers are allowed next to strings because the change
  // callback may hand over either.
  const [values, setValues] = useState<Record<InputType, string | number>>(EXAMPLES);
  return (
    <View style={GAP}>
      {Object.values(INPUT_TYPE).map((type) => (
        <TextInputBox
          key={type}
          type={type}
          title={type}
          placeholder="Type here"
          value={values[type]}
          onChangeText={(value: string | number) => setValues({ ...values, [type]: value })}
        />
      ))}
      <TextInputBox title="Empty" placeholder="E.g. Office supplies" />
      <TextInputBox title="Disabled" value="Not now" disabled />
      <TextInputBox title="Wrong" value="12" isError errorMessage="Enter all five digits" />
      <TextInputBox title="Longer text" placeholder="Tell us more" multiline />
    </View>
  );
};

const Ticks = () => {
  // All six controls read this one flag, half of them negated, so exactly one of each pair is on.
  const [isOn, setIsOn] = useState(true);
  // The second box stores the opposite of what it is handed: true makes isOn false, which ticks it
  // and unticks the first. The radios set a fixed value, so pressing the chosen one again changes
  // nothing, whereas the switches flip the flag whatever they are handed.
  return (
    <View>
      <CheckBoxWithTitle checked={isOn} onPress={setIsOn} title="I drive my own car for work" />
      <CheckBoxWithTitle checked={!isOn} onPress={(on) => setIsOn(!on)} title="I rent one" />
      <CheckBoxWithTitle isRadio checked={isOn} onPress={() => setIsOn(true)} title="Every day" />
      <CheckBoxWithTitle isRadio checked={!isOn} onPress={() => setIsOn(false)} title="Seldom" />
      <View style={ROW}>
        <Switch accessibilityLabel="Reminders" value={isOn} onChange={() => setIsOn(!isOn)} />
        <Switch accessibilityLabel="No reminders" value={!isOn} onChange={() => setIsOn(!isOn)} />
      </View>
    </View>
  );
};

const Question = () => {
  const [miles, setMiles] = useState<number | string>(300);
  const [share, setShare] = useState(40);
  // Starts undefined, which differs from false: the question has not been answered yet.
  const [owns, setOwns] = useState<boolean>();
  const [since, setSince] = useState('2021-02-22');
  const [reminds, setReminds] = useState(true);
  const gap = { marginBottom: 24 };
  // Built anew in each render, so the fields carry the current state. inputType selects the shape
  // of a field and with it the name of its callback, such as onSlide or onOptionPress. The
  // multiChoice fields have no callback and stay as they are, and the last field has no gap as
  // nothing follows it.
  const fields: UserInputField[] = [
    {
      id: 'miles',
      inputType: 'textInput',
      title: 'Miles driven for work',
      type: 'NUMBER',
      placeholder: 'E.g. 1,200',
      displayValue: miles,
      onChangeText: setMiles,
      containerStyle: gap,
    },
    {
      id: 'uses',
      inputType: 'multiChoice',
      title: 'What do you use it for?',
      answer: ['Visiting clients', 'Buying supplies'],
      containerStyle: gap,
    },
    { id: 'none', inputType: 'multiChoice', placeholder: 'Choose one', containerStyle: gap },
    {
      id: 'share',
      inputType: 'slider',
      title: 'Share of business use',
      answer: share,
      onSlide: setShare,
      containerStyle: gap,
    },
    {
      id: 'owns',
      inputType: 'binaryRadio',
      title: 'Do you own the car?',
      value: owns,
      // The first argument is ignored because this closure already belongs to one field.
      onOptionPress: (_id, value) => setOwns(value),
      containerStyle: gap,
    },
    {
      id: 'since',
      inputType: 'date',
      title: 'In use since',
      value: since,
      onChange: setSince,
      containerStyle: gap,
    },
    {
      id: 'reminds',
      inputType: 'switch',
      title: 'Remind me to log miles',
      value: reminds,
      onChange: (_id, value) => setReminds(value),
    },
  ];
  return (
    <InputQuestion
      title="Tell us about your car"
      subTitle="We use it to work out the deduction that saves you the most."
      imageSource={assetIndex.deductions}
      imageStyle={{ width: 120, height: 120, resizeMode: 'contain', marginBottom: 16 }}
      inputFieldProps={fields}
    />
  );
};

const Dates = () => {
  const [date, setDate] = useState('');
  return (
    <View style={GAP}>
      <DatePicker value={date} onChange={setDate} />
      <DatePicker label="Disabled" value="2021-02-22" disabled />
    </View>
  );
};

/**
 * One name per sheet; undefined stands for none, so two sheets are never asked to be open
 * together.
 */
type OpenSheet = 'content' | 'long' | 'pages' | 'stack';

const Sheets = () => {
  const [open, setOpen] = useState<OpenSheet>();
  // Shared by both page stacks, which is fine while only one of them can be open.
  const [page, setPage] = useState(0);
  const [amount, setAmount] = useState('');
  // Goes back to the first page as well; otherwise a stack left on page 1 would open there next
  // time. The amount is kept, so the edit sheet reopens with what was typed, whether it was saved
  // or dismissed.
  const close = () => {
    setOpen(undefined);
    setPage(0);
  };
  // The same elements are handed to both stacks, so a change here shows in each. The keys are
  // needed because they are passed as an array. Next moves from index 0 to 1 and Got it closes the
  // sheet.
  const pages = [
    <BottomSheetStack.Item key="why" title="Why we ask">
      <Text>Meals with clients are half deductible.</Text>
      <PrimaryButton title="Next" onPress={() => setPage(1)} containerStyle={{ marginTop: 24 }} />
    </BottomSheetStack.Item>,
    <BottomSheetStack.Item key="how" title="How it works">
      <Text>Tell us who was there and what you talked about. A short note will do.</Text>
      <Text style={{ marginTop: 16 }}>We keep it with the receipt.</Text>
      <PrimaryButton title="Got it" onPress={close} containerStyle={{ marginTop: 24 }} />
    </BottomSheetStack.Item>,
  ];
  // The first three sheets take isVisible, but BottomSheetStack takes a position: 0 is its only
  // snap point, 60% of the height, and -1 means closed. Adding snap points leaves 0 pointing at
  // the first.
  return (
    <View style={GAP}>
      <SecondaryButton title="As tall as its content" onPress={() => setOpen('content')} />
      <SecondaryButton title="Taller than the screen" onPress={() => setOpen('long')} />
      <SecondaryButton title="Pages of their own height" onPress={() => setOpen('pages')} />
      <SecondaryButton title="Pages at a fixed height" onPress={() => setOpen('stack')} />
      <DynamicBottomSheet isVisible={open === 'content'} title="Edit the amount" onClose={close}>
        <BottomSheetTextInput
          type="CURRENCY"
          placeholder="0"
          value={amount}
          onChangeText={setAmount}
        />
        <PrimaryButton title="Save" onPress={close} containerStyle={{ marginTop: 24 }} />
      </DynamicBottomSheet>
      <DynamicBottomSheet isVisible={open === 'long'} onClose={close} portalName="longSheet">
        {Array.from({ length: 40 }, (_, line) => (
          <Text key={`line ${line + 1}`}>{`Line ${line + 1}`}</Text>
        ))}
      </DynamicBottomSheet>
      <DynamicBottomSheetStack
        isVisible={open === 'pages'}
        activeStackIndex={page}
        onStackIndexChange={setPage}
        onClose={close}
        portalName="pagesSheet"
      >
        {pages}
      </DynamicBottomSheetStack>
      <BottomSheetStack
        index={open === 'stack' ? 0 : -1}
        snapPoints={['60%']}
        activeStackIndex={page}
        onStackIndexChange={setPage}
        onClose={close}
      >
        {pages}
      </BottomSheetStack>
    </View>
  );
};

export default function Inputs() {
  return (
    <View style={{ gap: 40 }}>
      <Sheets />
      <Boxes />
      <Ticks />
      <Dates />
      <Question />
    </View>
  );
}
