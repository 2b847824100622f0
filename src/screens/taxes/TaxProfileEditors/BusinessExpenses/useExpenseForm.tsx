/*
 * Gathers the inputs of the business expenses section into named blocks for the caller to lay out.
 * Work place, areas, travel and miles are built with the editor's own rules, the remaining blocks
 * with an empty rule set. The shares come in already computed and end up as notes and error marks
 * on the office area and the business miles.
 */
import { View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { FieldError } from '@/kit/FieldError';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { OVERLAY, type TaxProfileOverlay } from '@/taxProfile/editorTexts';
import { getInputFields } from '../shared';
import {
  DEPRECIATION,
  getBusinessMiles,
  getTotalMiles,
  HOME_AREA,
  MEALS,
  OFFICE_AREA,
  TRAVEL,
  WFH,
} from './fields';
import type { ExpensesEditor } from './settings';
import type { Share } from './shares';
import { useExpenseFields } from './useExpenseFields';

/**
 * An error turns the percentage red and adds its text below; a share of 40 without an error reads
 * "40%" in white.
 */
const shareOf = (title: string, { percentage, error }: Share) => (
  <View style={{ marginTop: 8 }}>
    <Text type="S" color={themeColor.silver}>
      {title}
      <Text type="S" color={error ? themeColor.errorRed : themeColor.white}>
        {`${percentage}%`}
      </Text>
    </Text>
    {error ? <FieldError text={error} /> : null}
  </View>
);

const CLAIM_NOTE = (
  <Text type="S" color={themeColor.silver} style={{ marginTop: 12 }}>
    If yes, the CPA team will connect with you during the tax filing process to get all your
    information.
  </Text>
);

/** The fields of the section, block by block. */
export const useExpenseForm = (editor: ExpensesEditor, shares: { home: Share; miles: Share }) => {
  const { appYear } = editor;
  const { usage, loans } = useExpenseFields(editor);

  // Returns the handler instead of running it, so the view is logged and the overlay opened on the
  // press and not while rendering.
  const open = (overlay: TaxProfileOverlay, screen: string) => () => {
    logInfoEvent({ short_desc: 'screen_view', screen });
    editor.setCurrentVisibleOverlay(overlay);
  };
  // The log gets the title of the question, not which option was chosen; the answer itself goes
  // only to the editor.
  const chooseWorkPlace = (_: string, wfh: boolean) => {
    logClickEvent({
      short_desc: 'tax-profile-wfh',
      text: WFH.title,
      type: CLICK_EVENT_TYPE.OPTION,
    });
    editor.edit({ wfh });
  };

  // The other fields show in any case.
  const everyField = { ...editor, taxProfileRules: {} };
  // In the areas and the miles the share sits on the second input, because that is the part
  // measured against the total above it.
  return {
    workPlace: getInputFields(editor, [{ ...WFH, onOptionPress: chooseWorkPlace }]),
    areas: getInputFields(editor, [
      HOME_AREA,
      {
        ...OFFICE_AREA,
        isWrong: Boolean(shares.home.error),
        infoComponent: shareOf('% of home used for business: ', shares.home),
      },
    ]),
    travel: getInputFields(editor, [
      { ...TRAVEL, editField: open(OVERLAY.TRAVEL, 'tax-profile-business-travel') },
    ]),
    miles: getInputFields(editor, [
      getTotalMiles(appYear),
      {
        ...getBusinessMiles(appYear),
        isWrong: Boolean(shares.miles.error),
        infoComponent: shareOf('% of miles driven for business: ', shares.miles),
      },
    ]),
    usage: getInputFields(everyField, usage),
    meals: getInputFields(everyField, [
      { ...MEALS, editField: open(OVERLAY.MEAL, 'tax-profile-business-meals') },
    ]),
    loans: getInputFields(everyField, loans),
    depreciation: getInputFields(everyField, [{ ...DEPRECIATION, infoComponent: CLAIM_NOTE }]),
  };
};
