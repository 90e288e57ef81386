import type { ProfileForm } from './profileValues';

/** What was typed for a new offer joins the prices, if it is complete. */
export const addOffer = (form: ProfileForm) => {
  const { priceTitle, price } = form.getValues();
  const title = priceTitle?.trim();
  if (!title || !price || form.faultOf('price')) return;
  form.change(({ prices, ...values }) => ({
    ...values,
    prices: [...(prices ?? []), { title, price: Number(price) }],
    price: '',
    priceTitle: '',
  }));
};
