import { getJson, patch, post, postJson, remove } from '../client';
import { path, repeated } from '../query';
import type {
  FileDescription,
  TrainerMaterial,
  TrainerRecord,
  TrainerReview,
  TrainerViewContext,
  UserLikes,
} from '../records';

const SEARCH_PAGE_SIZE = 5;

export const searchTrainers = (
  name?: string | null,
  competenceId?: number | null,
  district?: string | null,
  country?: string | null,
  skip?: number | null,
) => getJson<TrainerRecord[]>('/users', { name, competenceId, district, country, limit: SEARCH_PAGE_SIZE, skip });

export const getTrainerById = (trainerId: string) => getJson<TrainerRecord>(path`/users/Trainer/${trainerId}`);

export const postTrainerProfileViewed = (trainerId: string, context: TrainerViewContext) =>
  post('/book-and-connect/log/trainer-profile-viewed', { trainerId, context });

export const createTrainerReview = (review: TrainerReview) => post<{ reviewId: string }>('/users/reviews', review);

export const updateTrainerReview = (review: TrainerReview) => patch('/users/reviews', review);

export const getTrainerMaterials = (trainerId: string) =>
  getJson<{ materials: TrainerMaterial[] }>(path`/users/trainer/${trainerId}/materials`);

export const postMyTrainerMaterial = ({ fileName, contentType, fileSize }: FileDescription) =>
  post<{ uploadUrl: string; materialId: string }>('/users/me/materials', { fileName, contentType, fileSize });

export const postNotifyMyTrainerMaterialUploaded = (materialId: string) =>
  post(path`/users/me/materials/${materialId}/uploaded`);

export const deleteMyTrainerMaterial = (materialId: string) => remove(path`/users/me/materials/${materialId}`);

export const likeUser = (userId: string) => postJson(path`/users/like?userId=${userId}`);

export const unlikeUser = (userId: string) => postJson(path`/users/unlike?userId=${userId}`);

export const getUsersLikes = (userIds: string[]) =>
  getJson<{ likes: UserLikes[] }>(`/users/like?${repeated('u', userIds)}`);
