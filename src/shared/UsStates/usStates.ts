/** Answers hold the name, state returns the abbreviation. */
export type UsState = { name: string; abbreviation: string };

/**
 * Entries are parted by commas, and each ends in a space and two letters, as the slices below
 * count on: "Alabama AL" loses its last three characters to give "Alabama", and its last two are
 * "AL". Line breaks are trimmed away. A comma at the end would add a state with an empty name.
 */
const states = `
Alabama AL, Alaska AK, Arizona AZ, Arkansas AR, California CA, Colorado CO, Connecticut CT,
Delaware DE, District Of Columbia DC, Florida FL, Georgia GA, Hawaii HI, Idaho ID, Illinois IL,
Indiana IN, Iowa IA, Kansas KS, Kentucky KY, Louisiana LA, Maine ME, Maryland MD, Massachusetts MA,
Michigan MI, Minnesota MN, Mississippi MS, Missouri MO, Montana MT, Nebraska NE, Nevada NV,
New Hampshire NH, New Jersey NJ, New Mexico NM, New York NY, North Carolina NC, North Dakota ND,
Ohio OH, Oklahoma OK, Oregon OR, Palau PW, Pennsylvania PA, Rhode Island RI, South Carolina SC,
South Dakota SD, Tennessee TN, Texas TX, Utah UT, Vermont VT, Virginia VA, Washington WA,
West Virginia WV, Wisconsin WI, Wyoming WY`;

/** In alphabetical order of the names. */
export const US_STATE_LIST: readonly UsState[] = states.split(',').map((state) => ({
  name: state.trim().slice(0, -3),
  abbreviation: state.trim().slice(-2),
}));
