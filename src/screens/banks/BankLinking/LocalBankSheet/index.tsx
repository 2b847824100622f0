import { type ComponentType, useEffect, useState } from 'react';
import { loadedAtFirstVisit } from '@/kit/navigation/loadedAtFirstVisit';
import { type BankLinkRequest, subscribeToBankLinkRequest } from '@/platform/bankLink';

const loadedWhenNeeded = loadedAtFirstVisit(() => import('./LocalBankSheet'), null);

type Props = { Sheet?: ComponentType<{ token: string }> };
type Shown = { request: BankLinkRequest | null; count: number };

/** Shows the local stand-in for the aggregator's window whenever the app opens a link. */
export const LocalBankSheetHost = ({ Sheet = loadedWhenNeeded.component }: Props) => {
  const [{ request, count }, setShown] = useState<Shown>({ request: null, count: 0 });
  useEffect(
    () =>
      subscribeToBankLinkRequest((next) =>
        setShown((before) => ({ request: next, count: before.count + 1 })),
      ),
    [],
  );
  return request ? <Sheet key={count} token={request.token} /> : null;
};
