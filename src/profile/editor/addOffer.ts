import type { ProfileForm } from './createProfileForm';

/** What was typed for a new offer joins the prices, if it is complete. */
export const addOffer = ({ state, setValue }: ProfileForm) => {
  const { values, errors } = state.get();
  const title = values.priceTitle?.trim();
  if (!title || !values.price || errors.price) return;
  setValue('prices', [...(values.prices ?? []), { title, price: Number(values.price) }]);
  setValue('price', '');
  setValue('priceTitle', '');
};
