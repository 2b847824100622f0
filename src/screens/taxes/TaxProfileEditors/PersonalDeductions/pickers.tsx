/*
 * Offers two multiple-choice lists of deductions, Schedule A and other personal ones, over the
 * same option picker. Each exported picker adds its title, rows and event name to the saved
 * options it is given. The shared component between them reports openings, presses and
 * confirmations, and passes the chosen indices on unchanged.
 */
import { useEffect } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import {
  OTHER_PERSONAL_DEDUCTIONS_DATA,
  type PickerRow,
  SCHEDULE_A_DEDUCTIONS_DATA,
} from '@/taxProfile/editorTexts';
import { OptionPicker, type SavedOptions } from '../OptionPicker';

export const SCHEDULE_A_ROWS = Object.values(SCHEDULE_A_DEDUCTIONS_DATA);
export const OTHER_ROWS = Object.values(OTHER_PERSONAL_DEDUCTIONS_DATA);

type Props = SavedOptions & { title: string; rows: readonly PickerRow[]; screen: string };

/**
 * The screen name is taken out for the events, and saveAnswer is wrapped below; the remaining
 * props go straight to the option picker.
 */
const DeductionPicker = ({ saveAnswer, screen, ...picker }: Props) => {
  useEffect(() => trackScreenOpen(screen), [screen]);
  return (
    <OptionPicker
      {...picker}
      subTitle="Select all that apply to you"
      onPressOption={() =>
        logClickEvent({ short_desc: 'checkbox_clicks', type: CLICK_EVENT_TYPE.CHECKBOX, screen })
      }
      saveAnswer={(indices) => {
        // The caller gets indices, not names, so they have meaning only together with the rows
        // that were shown.
        saveAnswer(indices);
        logClickEvent({
          short_desc: 'done',
          text: 'Done',
          type: CLICK_EVENT_TYPE.PRIMARY,
          screen,
        });
      }}
    />
  );
};

export const SelectScheduleADeductions = (props: SavedOptions) => (
  <DeductionPicker
    {...props}
    title="Schedule A (Itemized) deductions"
    rows={SCHEDULE_A_ROWS}
    screen="itemizedqueslist"
  />
);

export const SelectOtherPersonalADeductions = (props: SavedOptions) => (
  <DeductionPicker
    {...props}
    title="Other personal deductions"
    rows={OTHER_ROWS}
    screen="otherpersdeds"
  />
);
