export * from '@/contract/records/sharableStories';
