export * from '@/contract/records/actionCards';
