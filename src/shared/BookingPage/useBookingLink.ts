import { VelmorConfig } from '@/constants/buildConfig';
import { useQuery } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';

type Reply = { data: { calendly_link?: string } };

const SECURE = /^https:\/\/[^/]/i;
/** The local backend has no certificate, and neither have its pages. */
const PAGE = SECURE.test(VelmorConfig.apiBasePath) ? SECURE : /^https?:\/\/[^/]/i;

/** The address of a person's booking page, and what covers the screen until it is there. */
export const useBookingLink = (fetchLink: () => Promise<Reply>, onLeave: () => void) => {
  const { data, overlayProps } = useQuery({
    queryFn: async () => {
      try {
        const reply = await fetchLink();
        if (!PAGE.test(reply.data.calendly_link ?? ''))
          throw new Error('No address of a booking page');
        return reply;
      } catch (failure) {
        captureSentryException(failure, 'FailedToFetchCalendlyLink');
        throw failure;
      }
    },
  });
  return {
    link: data?.calendly_link ?? '',
    overlayProps: { ...overlayProps, buttonTitle: 'Go back', onButtonPress: onLeave },
  };
};
