export * from '@/contract/records/summaries';
