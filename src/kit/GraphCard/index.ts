export { ListCard } from '../FormKit/ListCard';
export { Card } from './Card';
export { GraphCard } from './GraphCard';
export { GRAPH_CARD_OPTIONS } from './options';
