import { page } from '../pages';
import { BRIDGE } from './bridge';

/** Becomes whatever page the app writes into it, free of the rules for the app's own pages. */
export const INLINE_PAGE = page(
  'Page',
  '',
  `${BRIDGE}
  orders.write = function (order) {
    delete orders.write;
    document.open();
    document.write(order.html);
    document.close();
    connect();
  };`,
);
