/*
 * Shows the form kit's fields, choices and list cards in three independent parts. The controlled
 * fields hold their values in local state, and some labels repeat that state, so what a field
 * reports can be compared with what it displays. Nothing is stored beyond the component, so
 * leaving the section resets it.
 */
import { useState } from 'react';
import { animationIndex } from '@/assets/animations';
import { CheckBoxGroup, FormKit, ListCard } from '@/kit/FormKit';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export const title = 'Form kit';

/**
 * Combines controlled fields with others that get no `value` or no `onChange`, to show both ways
 * of using them. The cross in the name field empties it through the same state that typing
 * changes.
 */
const Fields = () => {
  const [name, setName] = useState('Coffee with a client');
  // Kept as a number, not as the typed text. The label prints it unformatted, here as 1234.5, next
  // to the field's own rendering.
  const [amount, setAmount] = useState(1234.5);
  // A plain year-month-day string, handed to the picker and replaced by whatever it reports.
  const [date, setDate] = useState('2021-02-22');
  return (
    <FormKit.Section
      label="Add an expense"
      info="Cash expenses count too, as long as you keep the receipt."
      description="Fields of the size M, 28 points apart"
    >
      <FormKit.TextInput
        label="Name"
        value={name}
        onChange={setName}
        placeholder="What was it for?"
        rightIcon={{ type: Icon.TYPE.CROSS, onPress: () => setName('') }}
      />
      <FormKit.CurrencyInput
        label={`Amount, reported as ${amount}`}
        value={amount}
        onChange={setAmount}
        minValue={0}
        placeholder="0"
      />
      <FormKit.DatePicker value={date} onChange={setDate} info="The day on the receipt" />
      <FormKit.TextInput
        label="Primary look, with an icon"
        variant="PRIMARY"
        leftIcon={{ type: Icon.TYPE.MAIL, color: themeColor.silver }}
        placeholder="you@example.com"
      />
      <FormKit.TextInput label="Disabled" disabled value="Cannot be changed" />
      <FormKit.TextInput label="Large" size="L" multiline placeholder="Ask our CPA team anything" />
    </FormKit.Section>
  );
};

/**
 * Needs no state: the note has no value of its own, and the share gets a fixed 20 without a
 * handler.
 */
const Small = () => (
  <FormKit.Section label="Small fields" size="S">
    <FormKit.TextInput label="Note" size="S" placeholder="Optional" />
    <FormKit.CurrencyInput label="Share" size="S" value={20} />
  </FormKit.Section>
);

/**
 * The list cards sit in the same component as the choices because one of them acts on that state.
 */
const Choices = () => {
  // The radio group reports its value with a wider type, hence the cast to string in the handler.
  const [status, setStatus] = useState('single');
  // Typed as `unknown[]` so that `setKinds` can be passed as the handler directly. The entries are
  // the `value`s of the ticked boxes, so only "car" is ticked at first.
  const [kinds, setKinds] = useState<unknown[]>(['car']);
  // Must lie on the slider's scale: from 10000 in steps of 5000, 50000 is the eighth step of 28.
  const [income, setIncome] = useState(50000);
  return (
    <>
      <FormKit.Section label="Choices">
        <FormKit.RadioGroup
          label="Filing status"
          info="Your status on December 31 counts for the whole year."
          value={status}
          onChange={(value) => setStatus(value as string)}
        >
          <FormKit.Radio value="single" title="Single" />
          <FormKit.Radio
            value="joint"
            title="Married, filing jointly"
            description="One tax return for both of you"
          />
        </FormKit.RadioGroup>
        <CheckBoxGroup value={kinds} onChange={setKinds}>
          <CheckBoxGroup.CheckBox value="car" title="I drive for work" size="S" />
          <CheckBoxGroup.CheckBox value="home" title="I work from home" size="S" />
        </CheckBoxGroup>
        <FormKit.Slider
          label={`Yearly income, reported as ${income}`}
          minValue={10000}
          maxValue={150000}
          step={5000}
          value={income}
          onChange={setIncome}
        />
      </FormKit.Section>
      <Text type="L" fontWeight="SemiBold" style={{ marginBottom: 28 }}>
        List cards
      </Text>
      <ListCard
        title="With a tag"
        description="And an animation"
        tag="Recommended"
        leftAnimation={animationIndex.aiStarAnimation}
        onPress={() => undefined}
      />
      <ListCard
        title="Two things to press"
        onPress={() => setKinds([])}
        rightIcon={{
          type: 'INFORMATION',
          color: themeColor.silver,
          // The icon moves the slider to its minimum, while the card around it clears the check
          // boxes. The different effects show which of the two received the press.
          onPress: () => setIncome(10000),
        }}
      />
      <ListCard title="With a number" description="$1,204" suffix="12" onPress={() => undefined} />
      <ListCard title="Disabled" description="For now" disabled onPress={() => undefined}>
        <Text type="S" color={themeColor.velmorGreen}>
          Something of its own below
        </Text>
      </ListCard>
      <ListCard
        title="Not pressable"
        size="S"
        leftIcon={{ type: Icon.TYPE.DOCUMENT, color: themeColor.white }}
      />
    </>
  );
};

/**
 * Each part has its own state, so typing in a field does not render the choices again.
 */
export default function FormKitSection() {
  return (
    <>
      <Fields />
      <Small />
      <Choices />
    </>
  );
}
