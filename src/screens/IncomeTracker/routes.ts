/**
 * Exports an empty route table and loads the screens on demand.
 */
export const routes = {};

export const load = () => import('./screens');
