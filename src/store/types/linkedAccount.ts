export * from '@/contract/records/linkedAccount';
