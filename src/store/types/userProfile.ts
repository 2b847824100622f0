export * from '@/contract/records/userProfile';
