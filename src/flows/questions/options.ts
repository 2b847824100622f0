/*
 * Works out the new selection after a press on an option. Each question has its own function over
 * one shared toggle; travel and personal deductions add an option that excludes the others. The
 * list passed in is left as it is and a new one is returned, so the result can go straight into
 * React state.
 */
import { PERSONAL_DEDUCTIONS_ANSWER, TRAVEL_ANSWER } from '@/constants/taxProfileVocabulary';

type Options = readonly string[];

/**
 * A new choice goes to the end and the others keep their order: 'a' pressed on ['a', 'b'] gives
 * ['b'], and pressed again gives ['b', 'a'].
 */
const toggle = (options: Options, pressed: string): string[] =>
  options.includes(pressed)
    ? options.filter((option) => option !== pressed)
    : [...options, pressed];

/** The exclusive option stands alone and cannot be taken back, only replaced. */
const toggleBeside = (exclusive: string) => (options: Options, pressed: string) =>
  pressed === exclusive
    ? [exclusive]
    : toggle(
        options.filter((option) => option !== exclusive),
        pressed,
      );

const toggleTravel = toggleBeside(TRAVEL_ANSWER.NO_I_DONT);
const togglePersonalDeduction = toggleBeside(PERSONAL_DEDUCTIONS_ANSWER.NONE_OF_THE_ABOVE);

type Press = { option: string; currentOptions: Options };

export const getNewIntentOptions = ({
  currentOptions,
  newOption,
}: {
  currentOptions: Options;
  newOption: string;
}) => toggle(currentOptions, newOption);

export const getQuestionNewWorkTypeOptions = ({ option, currentOptions }: Press) =>
  toggle(currentOptions, option);

export const getBusinessTravelOptions = ({ option, currentOptions }: Press) =>
  toggleTravel(currentOptions, option);

export const getNewPersonalDeductionOptions = ({ option, currentOptions }: Press) =>
  togglePersonalDeduction(currentOptions, option);
