/*
 * Reads the business type that is stored for the filed year, and logs clicks under one fixed
 * description. A missing year or answer goes to `textOf` as undefined instead of throwing.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { textOf } from '@/constants/helpers/answers';
import { BUSINESS_TYPE_OPTIONS, TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { TAX_FILING_YEAR } from '../data/vocabulary';

export const SOLE_PROPRIETOR = BUSINESS_TYPE_OPTIONS.SOLE_PROPRIETORSHIP.value;

/** As the tax profile has it for the year that is filed. */
export const useBusinessType = (): string =>
  useSelector(({ taxProfile }) =>
    textOf(taxProfile[TAX_FILING_YEAR]?.details[TAX_PROFILE_QUESTIONS.BUSINESS_TYPE]?.answer),
  );

/**
 * `type` is a key of CLICK_EVENT_TYPE and is looked up here, so callers pass the key, not its
 * value.
 */
export const logExtensionClick = (
  type: keyof typeof CLICK_EVENT_TYPE,
  text: string,
  screen?: string,
  extraParams?: Record<string, unknown>,
) =>
  logClickEvent({
    short_desc: 'tax extension',
    type: CLICK_EVENT_TYPE[type],
    text,
    screen,
    extraParams,
  });
