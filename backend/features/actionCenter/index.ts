import { possibleToShow } from '../../domain/review';
import type { Feature } from '../../feature';
import { iconUrl, yearOf } from '../../http';

const routes: Feature['routes'] = (router, { now }) => {
  router.get('/action_center/action_cards/', (c) => {
    const user = c.get('user');
    const { lc_grouped_txns } = possibleToShow(user, yearOf(c.req.query('app_year'), now()));
    const open = Object.values(lc_grouped_txns).flat(2).length;
    if (open === 0) return c.json([]);
    return c.json([
      {
        id: 1,
        type: 'primary',
        name: 'review_possible_deductions',
        h1: open === 1 ? '1 expense to review' : `${open} expenses to review`,
        h2: 'Decide which ones are deductions',
        icon: iconUrl(c)('list-checks'),
        font_color: '#FFFFFF',
        bg_color_with_gradient: ['#394790', '#1F2859'],
        button: { text: 'Review now', bg_color_v2: '#FFFFFF', font_color_v2: '#1F2859' },
        link: '/POSSIBLE/notificationTxnId',
      },
    ]);
  });
  router.get('/action_center/action_widgets/', (c) => c.json({}));
  router.post('/action_center/create_action_widget_log/', (c) => c.json({}, 201));
};

export const actionCenter: Feature = { routes };
