import { useBackHandler } from '@/kit/hooks';
import { LoadingOverlay } from '@/kit/StatusOverlay';

/**
 * Stands in place of a screen whose sign-in runs. There is no way back meanwhile: the person would
 * be signed in on a screen that leads to the sign-up again.
 */
export const SignInLoader = ({ screen }: { screen: string }) => {
  useBackHandler();
  return <LoadingOverlay overlay={false} screen={screen} />;
};
