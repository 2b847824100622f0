export * from '@/contract/records/quarterlyTax';
