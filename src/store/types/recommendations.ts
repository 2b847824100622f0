export * from '@/contract/records/recommendations';
