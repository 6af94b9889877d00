/** A body mass index below it is considered unhealthy: WHO, "Physical status" (1995). */
export const LOWEST_HEALTHY_BMI = 18.5;

/** From either of them on, sprints are a risk for people who know of no illness, too. */
export const RISKY_AGE = 70;
export const RISKY_BMI = 35;
