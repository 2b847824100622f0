export * from '@/contract/records/statements';
