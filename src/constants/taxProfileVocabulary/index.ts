export * from './answers';
export * from './completion';
export * from './deductions';
export * from './fields';
export * from './filing';
export * from './onboarding';
export * from './questions';
export * from './statements';
