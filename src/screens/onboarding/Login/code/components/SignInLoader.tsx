import { useBackHandler } from '@/kit/hooks';
import { LoadingOverlay } from '@/kit/StatusOverlay';

type Props = {
  screen: string;
  /** The way back of the screen, which calls the sign-in off. */
  onBack?: () => unknown;
  /** The session has begun: back, the person would be signed in on a screen that asks for it. */
  isHeld?: boolean;
};

/** Stands in place of a screen whose sign-in runs. */
export const SignInLoader = ({ screen, onBack, isHeld }: Props) => {
  const hasWayBack = onBack !== undefined && !isHeld;
  useBackHandler(hasWayBack ? onBack : undefined);
  return <LoadingOverlay overlay={false} screen={screen} onBack={onBack} hasArrow={hasWayBack} />;
};
