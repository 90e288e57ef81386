export const Start = {
  I_AM_RIDER: "I'M A RIDER",
  I_AM_TRAINER: "I'M A TRAINER/EXPERT",
};
