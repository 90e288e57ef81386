import { useState } from 'react';

/** Of several sections at most one is open; none at first. */
export const useAccordion = <Id extends string | number>() => {
  const [openId, setOpenId] = useState<Id | null>(null);
  return { openId, toggle: (id: Id) => setOpenId((open) => (open === id ? null : id)) };
};
