/** How long somebody runs in place. The steps counted in that time are taken for those of a minute. */
export const assessmentSeconds = 60;
