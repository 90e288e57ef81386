import { createReducer } from '@reduxjs/toolkit';
import { getUsersLikes, type LikeCount, likeUser, type TrainerRecord, type UserLikes, unlikeUser } from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import { trackPart } from '../trackPart';
import { type Presses, trackSwitch } from '../trackSwitch';
import { loadingAll, loadingSuggestedTrainers, searching, searchingMore } from '../trainers';
import type { AppState } from '../types';

type LikesState = {
  /** By user id. */
  data: Record<string, LikeCount>;
  presses: Presses;
  loading: boolean;
  error: boolean;
};

const initialState: LikesState = { data: {}, presses: {}, loading: false, error: false };

const liking = defineRequest<unknown, { userId: string }>('LIKE_USER');
const unliking = defineRequest<unknown, { userId: string }>('UNLIKE_USER');
const loadingLikes = defineRequest<{ likes: UserLikes[] }>('LOAD_USER_LIKES');
export const likesWanted = defineAction<{ userIds: string[] }>('LOAD_USER_LIKES_BATCHED');

const inLine = (userId: string) => ({ lineKey: `like.${userId}` });
export const likeTrainer = (userId: string) => liking.send(() => likeUser(userId), { userId }, inLine(userId));
export const unlikeTrainer = (userId: string) => unliking.send(() => unlikeUser(userId), { userId }, inLine(userId));
export const loadLikes = (userIds: string[]) => loadingLikes.send(() => getUsersLikes(userIds));
/** Rides along with what other cards ask for at about the same time. */
export const loadLikesBatched = (userIds: string[]) => likesWanted({ userIds });

const count = ({ data }: LikesState, userId: string, likedByMe: boolean) => {
  const likes = data[userId];
  if (!likes || likes.likedByMe === likedByMe) return;
  likes.likedByMe = likedByMe;
  likes.amount += likedByMe ? 1 : -1;
};

const takeFromTrainers = ({ data }: LikesState, { result }: { result: TrainerRecord[] }) => {
  for (const { id, likes } of result) {
    if (likes) data[id] = likes;
    else delete data[id];
  }
};

export const userLikes = createReducer(initialState, (builder) => {
  builder
    .addCase(loadingSuggestedTrainers.succeeded, takeFromTrainers)
    .addCase(searching.succeeded, takeFromTrainers)
    .addCase(searchingMore.succeeded, takeFromTrainers)
    .addCase(loadingAll.succeeded, takeFromTrainers);
  trackSwitch(builder, {
    turnOn: liking,
    turnOff: unliking,
    idOf: ({ userId }) => userId,
    pressesOf: ({ presses }) => presses,
    isOn: ({ data }, userId) => data[userId]?.likedByMe,
    show: count,
  });
  trackPart(builder, loadingLikes, (state) => state, {
    succeeded: ({ data }, { result }) => {
      for (const { userId, likedByMe, amount } of result.likes) data[userId] = { likedByMe, amount };
    },
  });
});

export const getLikesForUser = (state: AppState, userId: string): LikeCount | undefined => state.userLikes.data[userId];
