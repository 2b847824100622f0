import { VelmorConfig } from '@/constants/buildConfig';
import { showDocument } from '@/services/api/documents';

// The local backend has no certificate, and neither have its documents.
const SAFE = VelmorConfig.apiBasePath.startsWith('http:') ? /^https?:\/\//i : /^https:\/\//i;

/** The backend names the address of a file; only a safe one is opened. */
export const openDocument = async (
  path: string,
  onAddress: () => void,
  open: (address: string) => unknown,
) => {
  const { data: address } = await showDocument(path);
  onAddress();
  if (!SAFE.test(address)) throw new Error('Not the address of a document');
  await open(address);
};
