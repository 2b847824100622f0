/*
 * Describes the requests for tax profile answers, tax calculations and reports. Answers belong to
 * years: a save names the years it is for, and one read can fetch several years. The calculations
 * start from different input: a year with a few options, the taxes of the previous year, or plain
 * figures that need no session. Reports and exports answer nothing in the app.
 */
import { endpoint, type Nothing } from '../endpoint';
import type { CpaReportData } from '../records/cpa';
import type { FinTrackerDetails } from '../records/finTracker';
import type { QtcResult } from '../records/quarterlyTax';
import type { TaxProfileCompletionDetails, TaxProfileQuestionAnswer } from '../records/taxProfile';

type Year = { year: number };

/** The tax profile and what is computed from it. */
export const taxEndpoints = {
  'GET /tax_engine/get_tax_profile_v2/': endpoint<{
    /**
     * A year may have no entry in the reply, so check for undefined before going through its
     * answers.
     */
    query: { years: number[] };
    /** By year. */
    reply: Record<string, TaxProfileQuestionAnswer[] | undefined>;
  }>('record'),
  'POST /tax_engine/save_tax_profile_question_v2/': endpoint<{
    /**
     * The years sit beside the fields of the single answer in one flat object, while the bulk
     * request keeps its answers apart in questions_data.
     */
    body: TaxProfileQuestionAnswer & { years: number[] };
    reply: Nothing;
  }>('nothing'),
  /** May answer with the answers that follow from those saved. */
  'POST /tax_engine/save_tax_profile_question_bulk/': endpoint<{
    /**
     * The years apply to the whole list, so answers meant for different years need separate
     * requests. With no reply there is nothing further to take over, which `reply ?? []`
     * expresses.
     */
    body: { years: number[]; questions_data: TaxProfileQuestionAnswer[] };
    reply: TaxProfileQuestionAnswer[] | Nothing;
  }>('list or nothing'),
  'GET /tax_engine/get_tax_profile_dependency_rules/': endpoint<{
    /** By question id. */
    reply: Record<string, unknown>;
  }>('record'),
  'GET /tax_engine/get_tax_profile_completion_details/': endpoint<{
    /**
     * Only the year and required_fields must be given, and required_fields is one string, not an
     * array.
     */
    query: Year & {
      required_fields: string;
      completion_pct_version?: number;
      tax_profile_version?: number;
      app_flow?: string;
    };
    reply: TaxProfileCompletionDetails;
  }>('record'),
  'GET /tax_engine/get_static_data/': endpoint<{
    /**
     * The values inside each year are unknown and have to be narrowed before use.
     */
    query: { years: number[] };
    /** By year. */
    reply: Record<string, Record<string, unknown>>;
  }>('record'),

  'GET /tax_engine/calc_income_tax_v3/': endpoint<{
    query: Year & {
      qtc_flow_type?: string;
      est_annual_biz_deductions?: number;
      deduction_option?: string;
    };
    /**
     * The same type as the reply of the calculation from last year's taxes, so code that reads one
     * result can read the other.
     */
    reply: QtcResult;
  }>('record'),
  'POST /tax_engine/calc_qt_using_prev_year_tax/': endpoint<{
    /**
     * No field is optional, so the two spouse amounts need a number even when there is no spouse.
     */
    body: {
      prev_year: number;
      prev_year_filing_status: string;
      prev_year_federal_tax: number;
      prev_year_state_tax: number;
      prev_year_spouse_federal_tax: number;
      prev_year_spouse_state_tax: number;
      /**
       * A yes or no in spite of the name; it carries no amount.
       */
      annual_gross_income_bracket: boolean;
    };
    reply: QtcResult;
  }>('record'),
  /** The public calculator: needs no session. */
  'POST /tax_engine/website/calculate_tax/': endpoint<{
    body: {
      filing_status: string;
      state: string;
      freelance_income: number;
      w2_income: number;
      annual_expenses: number;
      tax_year: number;
    };
    /**
     * Reading any other field of QtcResult from this reply does not compile.
     */
    reply: Pick<
      QtcResult,
      | 'federal_quarterly_tax'
      | 'state_quarterly_tax'
      | 'usa_illustration'
      | 'state_illustration'
      | 'state_abbreviation'
    >;
  }>('record'),
  'GET /tax_engine/set_aside_result/': endpoint<{
    query: { variant: string };
    reply: {
      year: number;
      month: number;
      total_amount: number;
      percent_amount_changed: number;
      breakdown: { field_name: string; amount: number; color: string }[];
    };
  }>('record'),
  'GET /tax_engine/get_tax_payment_info/': endpoint<{
    query: Year;
    reply: { federal_url: string; state_urls: Record<string, string> };
  }>('record'),
  'GET /tax_engine/fin_tracker_details/': endpoint<{ query: Year; reply: FinTrackerDetails }>(
    'record',
  ),

  'GET /tax_engine/cpa_report/get_report_details/': endpoint<{ query: Year; reply: CpaReportData }>(
    'record',
  ),
  'POST /tax_engine/request_tax_report/': endpoint<{
    body: Year & { other_email?: string };
    reply: Nothing;
  }>('nothing'),
  /** The user gets the report by mail. */
  'GET /tax_engine/export_data/': endpoint<{
    /**
     * This GET has an effect: an automatic repeat or a prefetch could send the mail again.
     */
    query: Year & { other_email?: string };
    reply: Nothing;
  }>('nothing'),
};
