const OCTOBER = 9;
const LAST_SAFE_DAY = 12;
const LAST_DAY = 15;

/** Who got an extension has until the middle of October. */
export const getDeadlineReminder = (today: Date): { title: string; text?: string } | undefined => {
  const day = today.getDate();
  if (today.getMonth() !== OCTOBER || day > LAST_DAY) return undefined;
  if (day <= LAST_SAFE_DAY)
    return {
      title: 'Share your documents by Oct. 12, so we can file your return by the deadline.',
    };
  return {
    title: 'At this point, we may not make the Oct. 17 deadline – but it’s okay.',
    text: 'The IRS allows you to efile until november. Just make sure you pay the tax you owe to avoid more penalties.',
  };
};
