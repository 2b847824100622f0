/*
 * Tells whether the extension can be offered now, from the extension's status and the dates the
 * server gives for the app's year.
 */
import { isWindowOpen } from '@/constants/helpers/dateWindow';
import { useQuery } from '@/kit/hooks';
import { getTaxEngineStaticData } from '@/services/api/taxEngine';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';

type ExtensionWindow = { start_date?: string; end_date?: string };

/** An extension is offered shortly before the deadline, to those who have asked for none. */
export const useExtensionWindow = () => {
  const { appYear, extensionData } = useFileTaxReturnContext();
  const isAsked = extensionData.status !== null;
  // With an extension already asked for, the query answers with nothing and spares the request. A
  // change of status or year runs it anew.
  const { data, isLoading } = useQuery(
    { queryFn: async () => (isAsked ? { data: undefined } : getTaxEngineStaticData([appYear])) },
    [isAsked, appYear],
  );
  const window = data?.[appYear]?.tax_extension_data as ExtensionWindow | null | undefined;
  // That empty query must not show a loader.
  return {
    isLoading: isLoading && !isAsked,
    isOpen: !isAsked && isWindowOpen(window?.start_date, window?.end_date, new Date()),
  };
};
