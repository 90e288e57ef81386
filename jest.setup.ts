import { loadSwedish } from '@/core/i18n/dictionaries';

beforeAll(loadSwedish);
