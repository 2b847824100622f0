export * from '@/contract/records/cpa';
