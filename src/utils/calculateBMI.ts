/** Body mass index, of kilograms and centimetres; 0 while one of them is missing. */
export const calculateBMI = (weight: number | undefined, height: number | undefined) =>
  weight && height ? weight / (height ** 2 / 10000) : 0;
