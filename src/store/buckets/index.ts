export * from './linkValues';
export * from './names';
export * from './selectors';
export * from './setters';
export * from './table';
