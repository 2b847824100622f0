export * from '@/contract/records/professions';
