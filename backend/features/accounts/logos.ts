/*
 * Draws a small logo for a bank from its letters and colour and hands it out as base64 PNG.
 * withLogo adds it to a bank record, logoOf finds it by id, and each logo is drawn on first
 * request and then kept in memory.
 */
import { Resvg } from '@resvg/resvg-js';
import type { LinkedInstitution } from '../../../src/contract/records/linkedAccount';

/** Lettering and colour of each bank, by its id. */
const LOGOS: Record<string, [letters: string, colour: string]> = {
  inst_vm_dummy_id: ['V', '#394790'],
  ins_velmor: ['V', '#394790'],
  ins_56: ['Ch', '#1B5FA8'],
  ins_127989: ['BA', '#C8203A'],
  ins_4: ['WF', '#B3231E'],
  ins_9: ['C1', '#0B4A6F'],
  ins_5: ['Ci', '#1666B0'],
  ins_10: ['AE', '#2C71B8'],
  ins_11: ['CS', '#1593C4'],
  ins_13: ['PNC', '#D9681D'],
  ins_14: ['TD', '#2F8A3A'],
  ins_25: ['Al', '#5B2A72'],
  ins_33: ['Di', '#E06A1B'],
  ins_21: ['Hu', '#3E7D3A'],
  ins_20: ['Cz', '#0E7C5F'],
};

const FONT = require.resolve('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf');

const draw = ([letters, colour]: [string, string]) => {
  // Three letters such as PNC need the smaller size to fit the 128 units of width.
  const size = letters.length > 2 ? 40 : 56;
  // The baseline lies 0.36 of the size below the middle, which centres capitals by eye: 84.16 for
  // size 56, 78.4 for size 40.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 128"><rect width="128" height="128" fill="${colour}"/><text x="64" y="${64 + size * 0.36}" font-family="Inter" font-weight="700" font-size="${size}" fill="#fff" text-anchor="middle">${letters}</text></svg>`;
  // Without system fonts the result does not depend on the machine.
  const font = { fontFiles: [FONT], loadSystemFonts: false };
  return new Resvg(svg, { font, fitTo: { mode: 'width', value: 128 } })
    .render()
    .asPng()
    .toString('base64');
};

const drawn = new Map<string, string>();

/** The test banks have none, so that this too can be seen. */
export const logoOf = (institutionId = ''): string | undefined => {
  // Asks for own keys only, so an id like "constructor" does not reach the object's prototype.
  if (!Object.hasOwn(LOGOS, institutionId)) return undefined;
  const logo = drawn.get(institutionId) ?? draw(LOGOS[institutionId]!);
  drawn.set(institutionId, logo);
  return logo;
};

export const withLogo = <Bank extends Partial<LinkedInstitution>>(bank: Bank): Bank => ({
  ...bank,
  logo_base64_encoded: logoOf(bank.institution_id),
});
