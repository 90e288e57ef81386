import { getJson } from '../client';
import { path } from '../query';
import type { CrmStudent, FoundUser, SearchField } from '../records';

export const getSearchUsersByField = (searchField: SearchField, searchTerm: string) =>
  getJson<{ users: FoundUser[] }>('/users/search-all', { searchField, searchTerm });

export const getSearchRiders = (searchField: SearchField, searchTerm: string) =>
  getJson<FoundUser[]>('/users/search-riders', { searchField, searchTerm });

export const getTrainerStudents = () => getJson<CrmStudent[]>('/users/me/students-with-next-session/');

export const getStudentById = (studentId: string) => getJson<CrmStudent>(path`/users/me/students/${studentId}`);
