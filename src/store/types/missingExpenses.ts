export * from '@/contract/records/missingExpenses';
