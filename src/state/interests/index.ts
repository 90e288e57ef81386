export { getInterests, getInterestsLoading, getRiderInterests, loadingInterests } from './interests';
