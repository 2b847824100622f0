export * from '@/contract/records/transactions';
