import { shortenTo } from '@/constants/helpers/shared';

export const shortMerchantName = (name: string) => shortenTo(name, 25);
