import { VelmorConfig } from '@/constants/buildConfig';
import { openLink } from '@/platform/links';
import { originOf } from '@/platform/webView/types';
import { showDocument } from '@/services/api/documents';

/** The backend names the address of a file; only a safe one is opened. */
export const openDocument = async (path: string, onAddress: () => void) => {
  const { data: address } = await showDocument(path);
  onAddress();
  // The local backend has no certificate.
  const isLocal =
    address.startsWith('http://') && originOf(address) === originOf(VelmorConfig.apiBasePath);
  if (!isLocal && !address.startsWith('https://')) throw new Error('Not the address of a document');
  await openLink(address);
};
