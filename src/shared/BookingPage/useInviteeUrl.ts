import { useState } from 'react';
import { getName } from '@/services/userName';
import { selectEmail } from '@/store/selectors/user';
import { getState } from '@/store/storeRef';

/** The booking page with the person's name and address filled in, as they were when it opened. */
export const useInviteeUrl = (link: string): string => {
  const [url] = useState(() => {
    const { firstName, lastName } = getName(getState());
    const page = new URL(link);
    page.searchParams.append('name', `${firstName} ${lastName}`);
    page.searchParams.append('email', selectEmail(getState()) ?? '');
    return page.href;
  });
  return url;
};
