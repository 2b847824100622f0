/*
 * Gives merchant names one shared limit, 25, for shortenTo.
 */
import { shortenTo } from '@/constants/helpers/texts';

export const shortMerchantName = (name: string) => shortenTo(name, 25);
