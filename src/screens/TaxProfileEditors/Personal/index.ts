/*
 * Hands `plannedEditor` the sentence about name and address.
 */
import { plannedEditor } from '../shared';

export const EditPersonalDetails = plannedEditor('You will enter your name and address here.');
