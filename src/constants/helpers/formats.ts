/*
 * Masks and checks US phone numbers, SSNs, EINs, zip codes and email addresses. The masks take raw
 * digits and already masked text alike, and add a separator only once a digit follows it. They
 * accept unfinished input; whether a text is complete is for the validate functions to say.
 */
import { INVALID_EMAIL_ERROR_TEXT } from '../environment';

const COUNTRY_CODE = /^\s*\+1/;

/** Without the country's code. */
export const getNationalDigitsUS = (typed?: string | null): string => {
  // "+1 503 555 0142" loses its prefix here, "15035550142" only below, once all eleven digits are
  // there.
  const digits = (typed ?? '').replace(COUNTRY_CODE, '').replace(/\D/g, '');
  // No area code begins with 1: it is the country's, typed without its plus.
  return /^1\d{10}/.test(digits) ? digits.slice(1) : digits;
};

/** Masks what was typed so far; never ends in ")" or "-", so that deleting works. */
export const getFormattedPhoneNumberUS = (typed?: string | null): string => {
  const national = getNationalDigitsUS(typed);
  const area = national.slice(0, 3);
  const exchange = national.slice(3, 6);
  const line = national.slice(6, 10);
  if (!area) return '';
  if (!exchange) return `(${area}`;
  return line ? `(${area}) ${exchange}-${line}` : `(${area}) ${exchange}`;
};

/**
 * The length is measured with the prefix, the characters are checked without it.
 */
export const canGivenTextBePhoneNumberUS = (text: string): boolean =>
  text.length >= 3 && /^[\d().\-\s]*$/.test(text.replace(COUNTRY_CODE, ''));

export const isPhoneNumberInSupportedFormatUS = (text?: string | null): boolean =>
  /^\(\d{3}\) \d{3}-\d{4}/.test(text ?? '');

export const getOnlyDigitsFromPhoneNumberUS = (text?: string | null): string | undefined =>
  text?.match(/\d/g)?.join('');

/**
 * A hyphen stays only at a listed index and never at the end, so deleting the digit after it
 * removes the hyphen too. The cut comes last, or stray hyphens would use up room meant for digits.
 */
const keepHyphensAt = (text: string, positions: readonly number[], maximum: number): string =>
  [...text]
    .filter(
      (character, index) =>
        character !== '-' || (index !== text.length - 1 && positions.includes(index)),
    )
    .join('')
    .slice(0, maximum);

const digitsAndHyphens = (text: string) => text.replace(/[^\d-]/g, '');

export const formatSSN = (typed: string): string => {
  // "123456789" becomes "123-456789" in the first step and "123-45-6789" in the second, which
  // needs at least six digits.
  const masked = digitsAndHyphens(typed)
    .replace(/^(\d{3})-?(\d{1,2})/, '$1-$2')
    .replace(/^(\d{3})-?(\d{2})-?(\d{1,4})/, '$1-$2-$3');
  return keepHyphensAt(masked, [3, 6], 11);
};

export const formatEIN = (typed: string): string =>
  keepHyphensAt(digitsAndHyphens(typed).replace(/^(\d{2})-?(\d{1,7})/, '$1-$2'), [2], 10);

export const formatZipCode = (typed: string): string =>
  keepHyphensAt(digitsAndHyphens(typed).replace(/^(\d{5})-?(\d{1,4})/, '$1-$2'), [5], 10);

/**
 * The lookaheads rule out 000, 666 and anything from 900 up in the first group, then 00 and 0000
 * in the others.
 */
export const validateSSN = (text: string): boolean =>
  /^(?!000|666|9)\d{3}-(?!00)\d{2}-(?!0000)\d{4}$/.test(text);

export const validateEIN = (text: string): boolean => /^\d{2}-\d{7}$/.test(text);

export const validateZipcode = (text: string): boolean => /^\d{5}(-\d{4})?$/.test(text);

const STAFF_MAIL_DOMAIN = process.env.EXPO_PUBLIC_STAFF_MAIL_DOMAIN || 'velmor.app';
const APPLE_RELAY_MAIL_DOMAIN = 'privaterelay.appleid.com';
const APPLE_MAIL_DOMAINS = [APPLE_RELAY_MAIL_DOMAIN, 'icloud.com', 'me.com'];

const isAtDomain = (email: string | null | undefined, domain: string) =>
  !!email?.endsWith(`@${domain}`);

export const validateEmail = (email?: string | null): boolean =>
  /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email ?? '');

export const checkIfAppleIdIsHidden = (email?: string | null): boolean =>
  isAtDomain(email, APPLE_RELAY_MAIL_DOMAIN);

export const checkIfAppleId = (email?: string | null): boolean =>
  APPLE_MAIL_DOMAINS.some((domain) => isAtDomain(email, domain));

/**
 * The format is judged first, so a missing address gets WRONG_FORMAT.
 */
export const getInvalidEmailErrorText = (email?: string | null): string => {
  if (!validateEmail(email)) return INVALID_EMAIL_ERROR_TEXT.WRONG_FORMAT;
  return checkIfAppleId(email) ? INVALID_EMAIL_ERROR_TEXT.APPLE_ID : INVALID_EMAIL_ERROR_TEXT.NONE;
};

export const isInternalUser = (email?: string | null): boolean =>
  isAtDomain(email, STAFF_MAIL_DOMAIN);
