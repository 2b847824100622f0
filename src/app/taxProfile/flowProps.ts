import { stackProps } from '@/kit/navigation/stackProps';
import { trackScreenOpen } from '@/services/analytics/events';

/** Of the navigators in which the tax profile is shown and edited. */
export const flowProps = {
  ...stackProps,
  screenListeners: ({ route }: { route: { name: string } }) => ({
    focus: () => trackScreenOpen(route.name),
  }),
};
