/*
 * Remembers, for each flow and tax year, whether the user is to be met by a resume pop-up. The
 * reducer first turns the action type into the name of a state field, then writes the value for
 * the year in the payload. The four flows share this one path, so a further flow needs a field, an
 * initial map and a row in the lookup table.
 */
import { type AppYearMap, createAppYearMap } from '@/constants/years';
import {
  SET_SHOW_RESUME_EXPORT_POPUP_VALUE,
  SET_SHOW_RESUME_FILE_TAX_VALUE,
  SET_SHOW_RESUME_QTC_POPUP_VALUE,
  SET_SHOW_RESUME_TAX_REPORT_VALUE,
} from '../actionTypes';

/** By tax year: the user was sent to finish reviewing expenses before entering the flow. */
export type ResumeActionPopUpState = {
  showResumeExportPopUp: AppYearMap<boolean>;
  showResumeQTCPopUp: AppYearMap<boolean>;
  showResumeTaxReportPopUp: AppYearMap<boolean>;
  showResumeFileTaxPopUp: AppYearMap<boolean>;
};

const noYear = () => createAppYearMap(() => false);

export const initialState: ResumeActionPopUpState = {
  showResumeExportPopUp: noYear(),
  showResumeQTCPopUp: noYear(),
  showResumeTaxReportPopUp: noYear(),
  showResumeFileTaxPopUp: noYear(),
};

export type ResumeActionPopUpAction = {
  type:
    | typeof SET_SHOW_RESUME_EXPORT_POPUP_VALUE
    | typeof SET_SHOW_RESUME_QTC_POPUP_VALUE
    | typeof SET_SHOW_RESUME_TAX_REPORT_VALUE
    | typeof SET_SHOW_RESUME_FILE_TAX_VALUE;
  payload: { year: number; value: boolean };
};

const flagOfType = new Map<string, keyof ResumeActionPopUpState>([
  [SET_SHOW_RESUME_EXPORT_POPUP_VALUE, 'showResumeExportPopUp'],
  [SET_SHOW_RESUME_QTC_POPUP_VALUE, 'showResumeQTCPopUp'],
  [SET_SHOW_RESUME_TAX_REPORT_VALUE, 'showResumeTaxReportPopUp'],
  [SET_SHOW_RESUME_FILE_TAX_VALUE, 'showResumeFileTaxPopUp'],
]);

export const resumeActionPopUp = (
  state = initialState,
  action: ResumeActionPopUpAction,
): ResumeActionPopUpState => {
  const flag = flagOfType.get(action.type);
  // Other actions leave here before their payload is read, since it need not hold a year.
  if (!flag) return state;
  const { year, value } = action.payload;
  // Both levels are copied, so the other years of this flag keep their values.
  return { ...state, [flag]: { ...state[flag], [year]: value } };
};
