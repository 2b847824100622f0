/*
 * Bundles the form controls with their SIZES and VARIANT into one object. Radio is reached only
 * through FormKit here, while CheckBoxGroup, Label and ListCard are exported only by name.
 */
import { SIZES } from '../styles/commonStyles';
import { CurrencyInput } from './CurrencyInput';
import { DatePicker } from './DatePicker';
import { Radio, RadioGroup } from './RadioGroup';
import { Section } from './Section';
import { Slider } from './Slider';
import { TextInput, VARIANT } from './TextInput';

export { CheckBoxGroup } from './CheckBoxGroup';
export { Label } from './Label';
export { ListCard, type ListCardProps } from './ListCard';
export { RadioGroup, Section, Slider };

export const FormKit = {
  TextInput,
  CurrencyInput,
  DatePicker,
  SIZES,
  VARIANT,
  Section,
  RadioGroup,
  Radio,
  Slider,
};
