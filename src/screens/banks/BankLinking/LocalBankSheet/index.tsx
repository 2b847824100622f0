/*
 * Waits for requests to open a link and shows the sheet for the latest one. The sheet's code is
 * loaded when first needed; closing the dialog shown meanwhile exits the link without an error.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { LateDialog } from '@/kit/LateCode';
import { loadedAtFirstVisit } from '@/kit/navigation/loadedAtFirstVisit';
import {
  type BankLinkRequest,
  exitBankLink,
  subscribeToBankLinkRequest,
} from '@/platform/bankLink';

const leave = () =>
  exitBankLink({
    error: null,
    metadata: { status: '', institution: null, linkSessionId: '' },
  });

const loadedWhenNeeded = loadedAtFirstVisit(
  () => import('./LocalBankSheet'),
  (lateness) => <LateDialog {...lateness} onClose={leave} />,
);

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
  // The count changes with each request, so even a repeated token mounts a fresh sheet, beginning
  // at its first page.
  return request ? <Sheet key={count} token={request.token} /> : null;
};
