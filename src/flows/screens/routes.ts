/*
 * Describes the routes of these screens, while the components load through a dynamic import, so
 * reading the routes does not pull them in.
 */
import { route } from '@/kit/navigation/route';

type FantasticWorkParams = { isPostSignUp?: boolean } | undefined;
/**
 * Shared by both routes, so they carry the same view name and recording tag.
 */
const fantasticWork = { screenView: 'FantasticWork', recordingTag: 'FantasticWork' };

export const routes = {
  DynamicWebFlow: route<{ currentScreen?: string } | undefined>({ screenView: 'DynamicWebFlow' }),
  SendDeductionToCpa: route({ screenView: 'SendDeductionToCpa' }),
  FantasticWork: route<FantasticWorkParams>(fantasticWork),
  PostSignUpFantasticWork: route<FantasticWorkParams>({
    ...fantasticWork,
    initialParams: { isPostSignUp: true },
  }),
};

export const load = () => import('./screens');
