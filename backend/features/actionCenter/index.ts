import type { Feature } from '../../feature';
import { iconUrl, numbers, yearOf } from '../../http';
import { actionCardsOf } from './cards';
import { actionWidgetOf } from './widgets';

const routes: Feature['routes'] = (router, { store, now }) => {
  router.get('/action_center/action_cards/', (c) => {
    const selected = yearOf(c.req.query('app_year'), now());
    const iconOf = (name: string) => `${iconUrl(c)(name)}?on=color`;
    return c.json(actionCardsOf({ user: c.get('user'), store, selected, now: now(), iconOf }));
  });

  router.get('/action_center/action_widgets/', (c) => {
    const years = numbers(c.req.queries('years'));
    const widgets = years.map((year) => [year, actionWidgetOf(c.get('user'), year, now())]);
    return c.json(Object.fromEntries(widgets));
  });

  router.post('/action_center/create_action_widget_log/', (c) => c.json({}, 201));
};

export const actionCenter: Feature = { routes };
