import { useEffect, useState } from 'react';

/** What a form sends itself with, for as long as it is open. */
export const useSubmission = <Submission extends { leave: () => void }>(open: () => Submission) => {
  const [submission] = useState(open);
  useEffect(() => submission.leave, [submission]);
  return submission;
};
