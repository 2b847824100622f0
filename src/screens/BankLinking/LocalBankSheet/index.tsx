/*
 * Listens for bank link requests from mount to unmount and draws nothing until there is one; the
 * default sheet's code loads only then. The count rises with each request and serves as key, so a
 * new request starts a fresh sheet even if its token is the same.
 */
import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { type BankLinkRequest, subscribeToBankLinkRequest } from '@/platform/bankLink';

const LoadedWhenNeeded = lazy(() => import('./LocalBankSheet'));

type Props = { Sheet?: ComponentType<{ token: string }> };

/** Shows the local stand-in for the aggregator's window whenever the app opens a link. */
export const LocalBankSheetHost = ({ Sheet = LoadedWhenNeeded }: Props) => {
  const [{ request, count }, setShown] = useState<{
    request: BankLinkRequest | null;
    count: number;
  }>({ request: null, count: 0 });
  useEffect(
    () =>
      subscribeToBankLinkRequest((next) =>
        setShown((before) => ({ request: next, count: before.count + 1 })),
      ),
    [],
  );
  if (!request) return null;
  return (
    <Suspense fallback={null}>
      <Sheet key={count} token={request.token} />
    </Suspense>
  );
};
