import { useSelector } from '@/store/useSelector';

/** What the screens of the CPA centre share. */
export const useCpaCenter = () => {
  /** Without fields when no call is known. */
  const cpaCallData = useSelector(({ cpaCenter }) => cpaCenter.cpaCallData);
  return { cpaCallData };
};
