export * from '@/contract/records/categoryTaxonomy';
