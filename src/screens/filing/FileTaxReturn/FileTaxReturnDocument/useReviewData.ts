import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getReviewEsignDocs } from '@/services/api/taxEngine';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';

/** Where the review of the return stands, asked for at each visit. */
export const useReviewData = () => {
  const { appYear, setReviewEsignData } = useFileTaxReturnContext();
  /** As the first reply of this visit names it; null when it names none or did not come. */
  const [docLink, setDocLink] = useState<string | null>();

  const reload = useCallback(async () => {
    const { data } = await getReviewEsignDocs(appYear);
    setReviewEsignData((held) => ({ ...held, ...data }));
    return data;
  }, [appYear, setReviewEsignData]);

  useFocusEffect(
    useCallback(() => {
      reload().then(
        ({ doc_link = null }) => setDocLink((held) => held ?? doc_link),
        () => setDocLink((held) => held ?? null),
      );
    }, [reload]),
  );
  return { docLink, reload };
};
