/*
 * Turns what the user does in the picker into analytics events. The caller decides whether to
 * report at all; nothing here checks the flow. Searches, presses and the final answer go both to
 * the app's own event log and to WebEngage, often under differently spelled keys, while focus goes
 * to the log alone. Saving also sets the answer as a user property, in Amplitude too.
 */
import { CLICK_EVENT_TYPE, FIREBASE_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import {
  amplitudeSetUserProperty,
  webengageSetUserAttribute,
  webengageTrackEvent,
} from '@/services/analytics/sinks';
import type { ProfessionRow } from '@/taxProfile/professionSearch';

// What the picker reports while a newcomer uses it.

export const searchEvent = (text: string, isSuggestionFound: boolean) => {
  // The same description names the event in both sinks, so a rename changes both.
  const short_desc = 'OQFreelanceProfessionSearch';
  const searchQuery = text.toLowerCase();
  const found = isSuggestionFound ? 1 : 0;
  logInfoEvent({ short_desc, extraParams: { searchQuery, suggestionFound: found } });
  webengageTrackEvent(short_desc, {
    searchQuery,
    SuggestionFound: found,
    screen: 'OnboardingQuestions',
  });
};

export const focusEvent = () =>
  logClickEvent({
    short_desc: 'Profession Screen Searchbar',
    text: '',
    type: CLICK_EVENT_TYPE.INPUT,
    screen: 'OnboardingQuestionFreelanceProfession',
  });

export type PressSource = 'Suggestion' | 'Scroller';
type Press = {
  isAdded: boolean;
  row: ProfessionRow;
  position: number;
  source: PressSource;
  text: string;
  rows: readonly ProfessionRow[];
};

export const pressEvent = ({ isAdded, row, position, source, text, rows }: Press) => {
  const short_desc = isAdded ? 'OQProfessionAdded' : 'OQProfessionRemoved';
  const { profession } = row;
  const customPicked = row.isCustom ? 1 : 0;
  const removedFrom = source === 'Suggestion' ? 1 : 0;
  // The number means different things by case. Adding the first row reports 1, the third 3;
  // removing reports 1 from the suggestions and 0 from the chips, whatever the position.
  const suggestionPicked = isAdded ? position + 1 : removedFrom;
  logClickEvent({
    short_desc,
    text: profession,
    type: CLICK_EVENT_TYPE.LIST_ITEM,
    extraParams: {
      userEnteredQuery: text,
      suggestionsList: rows,
      suggestionPicked,
      customPicked,
      [isAdded ? 'professionAdded' : 'professionRemoved']: profession,
      source,
    },
  });
  // Here the source goes along only with a removal, whereas the log above gets it for both cases.
  webengageTrackEvent(short_desc, {
    UserEnteredQuery: text,
    SuggestionsList: rows,
    SuggestionPicked: suggestionPicked,
    CustomPicked: customPicked,
    ...(isAdded ? { ProfessionAdded: profession } : { ProfessionRemoved: profession, source }),
  });
};

export const saveEvent = (answer: readonly ProfessionRow[], deductionCategories?: number) => {
  const short_desc = 'OQFreelanceProfessionOnClickCheckbox';
  logInfoEvent({ short_desc, extraParams: { answer } });
  webengageTrackEvent(short_desc, {
    answer,
    eventType: FIREBASE_EVENT_TYPE.BUTTON_PRESS,
    deductionCategories,
    freelanceWorkOptionsSelected: answer.length,
  });
  // The attribute holds the whole list of rows, so each save passes the full current answer, not a
  // change to it.
  webengageSetUserAttribute('Profession', answer);
  amplitudeSetUserProperty('Profession', answer);
};
