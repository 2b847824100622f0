import { route } from '@/kit/navigation/route';

type Params = {
  /** The card to begin with. */
  firstItem?: number;
  /** The way back leads to the Home tab. */
  goHomeOnBack?: boolean;
  /** Shows only what concerns these, and nothing can be put off. */
  expenseCategories?: string[];
};

export const routes = {
  RecommendationEngine: route<Params | undefined>({
    screenView: 'view_recommendations',
    isRecorded: true,
  }),
};

export const load = () => import('./screens');
