import type { ComponentType } from 'react';

type CatalogueEntry = {
  /** The drawing's own units; on the screen a picture takes any size. */
  width: number;
  height: number;
  load: () => Promise<ComponentType>;
};

const drawing = (width: number, height: number, load: CatalogueEntry['load']): CatalogueEntry => ({
  width,
  height,
  load,
});

export const imageCatalogue = {
  LandingGraphic: drawing(480, 400, () =>
    import('./drawings/LandingGraphic').then((it) => it.LandingGraphic),
  ),
  QuizWelcomeGraphic: drawing(344, 200, () =>
    import('./drawings/QuizWelcomeGraphic').then((it) => it.QuizWelcomeGraphic),
  ),
  FirstRunCongratsGraphic: drawing(343, 198, () =>
    import('./drawings/FirstRunCongratsGraphic').then((it) => it.FirstRunCongratsGraphic),
  ),
  AccountDeletedGraphic: drawing(280, 200, () =>
    import('./drawings/AccountDeletedGraphic').then((it) => it.AccountDeletedGraphic),
  ),
  RequestSentGraphic: drawing(280, 200, () =>
    import('./drawings/RequestSentGraphic').then((it) => it.RequestSentGraphic),
  ),
  CalculatingForegroundGraphic: drawing(248, 189, () =>
    import('./drawings/CalculatingForegroundGraphic').then((it) => it.CalculatingForegroundGraphic),
  ),
  SummaryBefore: drawing(116, 212, () => import('./drawings/SummaryBefore').then((it) => it.SummaryBefore)),
  SummaryAfter: drawing(116, 212, () => import('./drawings/SummaryAfter').then((it) => it.SummaryAfter)),
  FIVE_K_PLAN_IMAGE: drawing(390, 264, () => import('./drawings/FiveKPlan').then((it) => it.FiveKPlan)),
  WEIGHT_LOSS_PLAN_IMAGE: drawing(390, 264, () =>
    import('./drawings/WeightLossPlan').then((it) => it.WeightLossPlan),
  ),
  TEN_K_PLAN_IMAGE: drawing(390, 264, () => import('./drawings/TenKPlan').then((it) => it.TenKPlan)),
  TWENTY_ONE_K_PLAN_IMAGE: drawing(390, 264, () =>
    import('./drawings/TwentyOneKPlan').then((it) => it.TwentyOneKPlan),
  ),
};
export type ImageName = keyof typeof imageCatalogue;
