export * from '@/contract/records/pendingAccounts';
