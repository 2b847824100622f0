import { afterTrackingAnswer } from '../trackingPermission';

/** What a service refuses must not stop the person whose action it is told of. */
const attempt = async (run: () => unknown) => {
  try {
    await run();
  } catch {
    // The service does without it.
  }
};

/** iPhones first ask whether the app may track people; until then everything waits, in its order. */
export const sendAfterAnswer = (run: () => unknown) => afterTrackingAnswer(() => void attempt(run));

/** For what only serves advertising: those who say no are not reported at all. */
export const sendIfAllowed = (run: () => unknown) =>
  afterTrackingAnswer((isAllowed) => {
    if (isAllowed) void attempt(run);
  });
