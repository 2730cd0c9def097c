/** For the rows of lists: each swipe would light up the one under the thumb. In ms. */
export const lightsUpLate = { unstable_pressDelay: 100 };
