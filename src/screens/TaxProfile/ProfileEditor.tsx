import type { EditorHostProps } from '@/common/TaxProfile';
import { APP_FLOWS } from '@/constants/routeNames';

/** An editor opened from the tax profile, to which a save leads back. */
export const ProfileEditor = ({ navigation, Editor }: EditorHostProps) => (
  <Editor
    navigation={navigation}
    appFlow={APP_FLOWS.TaxProfile}
    onPressPrimaryButton={() => navigation.goBack()}
  />
);
