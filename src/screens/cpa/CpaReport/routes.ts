/*
 * Declares the two routes of the report and leaves their screens to a dynamic import.
 */
import { route } from '@/kit/navigation/route';

export const routes = {
  'CpaReport.CpaReportIntroduction': route({ screenView: 'CpaReport.CpaReportIntroduction' }),
  'CpaReport.CpaReportCounter': route({ screenView: 'CpaReport.CpaReportCounter' }),
};

export const load = () => import('./screens');
