import type { RootState } from '@/store/rootState';
import { getState } from '@/store/storeRef';

type WithDeeplinkInfo = Pick<RootState, 'deeplinkInfo'>;

/** The source and campaign that brought the user, as sign-in reports them. */
export const selectChannelId = ({ deeplinkInfo }: WithDeeplinkInfo): string =>
  `${deeplinkInfo.mediaSource}:${deeplinkInfo.campaign}`;
export const selectMediaSource = ({ deeplinkInfo }: WithDeeplinkInfo) => deeplinkInfo.mediaSource;
export const selectCampaign = ({ deeplinkInfo }: WithDeeplinkInfo) => deeplinkInfo.campaign;
export const selectDeeplinkIsExistingUser = ({ deeplinkInfo }: WithDeeplinkInfo) =>
  deeplinkInfo.isExistingUser;

/** For callbacks that have no state at hand. */
export const selectAffiliateType = (): string => getState().deeplinkInfo.affiliateType;
