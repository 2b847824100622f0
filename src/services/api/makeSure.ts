import { isAnswerLost } from './lostConnection';

/**
 * Gives what the backend answers. Without an answer it may have done all the same what was asked:
 * `find` looks for that, and gives nothing where it has not.
 */
export const makeSure = async <Data, Found>(
  request: Promise<{ data: Data }>,
  find: () => Promise<{ data: Found } | undefined>,
): Promise<Data | Found> => {
  try {
    return (await request).data;
  } catch (error) {
    const found = isAnswerLost(error) ? await find() : undefined;
    if (!found) throw error;
    return found.data;
  }
};
