import type { EditorHostProps } from '@/shared/TaxProfile';
import { TAX_PROFILE_FLOW } from '@/taxProfile/sections';
import type { ReviewEditorParams } from '../flow';

/** An editor opened from the review, to which a save leads back. */
export const ReviewEditor = (props: EditorHostProps<ReviewEditorParams>) => {
  const { navigation, route, Editor } = props;
  return (
    <Editor
      navigation={navigation}
      appFlow={route.params?.appFlow}
      middleTitle={route.params?.middleTitle ?? ''}
      taxProfileFlow={TAX_PROFILE_FLOW.REVIEW_TAX_PROFILE}
      onPressPrimaryButton={() => navigation.goBack()}
    />
  );
};
