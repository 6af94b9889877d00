import type { ComponentType } from 'react';
import type * as names from './imageNames';

export type ImageName = (typeof names)[keyof typeof names];

type CatalogueEntry = {
  /** In the drawing's own units. On the screen, a picture can have any size. */
  width: number;
  height: number;
  load: () => Promise<ComponentType>;
};

const drawing = (width: number, height: number, load: CatalogueEntry['load']): CatalogueEntry => ({
  width,
  height,
  load,
});

export const imageCatalogue: Record<ImageName, CatalogueEntry> = {
  // Runs and workouts
  ImageMapPlaceholder: drawing(390, 520, () =>
    import('./drawings/ImageMapPlaceholder').then((it) => it.ImageMapPlaceholder),
  ),
  FreeRunPlaceholder: drawing(96, 96, () =>
    import('./drawings/FreeRunPlaceholder').then((it) => it.FreeRunPlaceholder),
  ),
  HistoryRunThumbnail: drawing(96, 96, () =>
    import('./drawings/HistoryRunThumbnail').then((it) => it.HistoryRunThumbnail),
  ),
  NoRunsIcon: drawing(240, 200, () => import('./drawings/NoRunsIcon').then((it) => it.NoRunsIcon)),
  IconWorkoutProgressReps: drawing(24, 24, () =>
    import('./drawings/IconWorkoutProgressReps').then((it) => it.IconWorkoutProgressReps),
  ),
  IconWorkoutProgressCompleted: drawing(24, 24, () =>
    import('./drawings/IconWorkoutProgressCompleted').then((it) => it.IconWorkoutProgressCompleted),
  ),

  // Coach chat and inbox
  ChatCoachAvatar: drawing(96, 96, () =>
    import('./drawings/ChatCoachAvatar').then((it) => it.ChatCoachAvatar),
  ),
  NoMessages: drawing(240, 200, () => import('./drawings/NoMessages').then((it) => it.NoMessages)),

  // Onboarding
  LandingGraphic: drawing(480, 400, () =>
    import('./drawings/LandingGraphic').then((it) => it.LandingGraphic),
  ),
  QuizWelcomeGraphic: drawing(344, 200, () =>
    import('./drawings/QuizWelcomeGraphic').then((it) => it.QuizWelcomeGraphic),
  ),
  SummaryBefore: drawing(116, 212, () => import('./drawings/SummaryBefore').then((it) => it.SummaryBefore)),
  SummaryAfter: drawing(116, 212, () => import('./drawings/SummaryAfter').then((it) => it.SummaryAfter)),
  CalculatingForegroundGraphic: drawing(248, 189, () =>
    import('./drawings/CalculatingForegroundGraphic').then((it) => it.CalculatingForegroundGraphic),
  ),

  // Account
  AccountDeletedGraphic: drawing(280, 200, () =>
    import('./drawings/AccountDeletedGraphic').then((it) => it.AccountDeletedGraphic),
  ),
  RequestSentGraphic: drawing(280, 200, () =>
    import('./drawings/RequestSentGraphic').then((it) => it.RequestSentGraphic),
  ),

  // Streak trophies
  StreakBackground0: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[0].page),
  ),
  StreakBackground1: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[1].page),
  ),
  StreakBackground2: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[2].page),
  ),
  StreakBackground3: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[3].page),
  ),
  StreakBackground4: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[4].page),
  ),
  StreakLowerShareBackground0: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[0].share),
  ),
  StreakLowerShareBackground1: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[1].share),
  ),
  StreakLowerShareBackground2: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[2].share),
  ),
  StreakLowerShareBackground3: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[3].share),
  ),
  StreakLowerShareBackground4: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.lowerStreakBackgrounds[4].share),
  ),
  StreakTrophyBase0: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.lowerStreakTrophies[0]),
  ),
  StreakTrophyBase1: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.lowerStreakTrophies[1]),
  ),
  StreakTrophyBase2: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.lowerStreakTrophies[2]),
  ),
  StreakTrophyBase3: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.lowerStreakTrophies[3]),
  ),
  StreakTrophyBase4: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.lowerStreakTrophies[4]),
  ),
  StreakHigherBackground0: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[0].page),
  ),
  StreakHigherBackground1: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[1].page),
  ),
  StreakHigherBackground2: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[2].page),
  ),
  StreakHigherBackground3: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[3].page),
  ),
  StreakHigherBackground4: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[4].page),
  ),
  StreakHigherShareBackground0: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[0].share),
  ),
  StreakHigherShareBackground1: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[1].share),
  ),
  StreakHigherShareBackground2: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[2].share),
  ),
  StreakHigherShareBackground3: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[3].share),
  ),
  StreakHigherShareBackground4: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.higherStreakBackgrounds[4].share),
  ),
  StreakHigherTrophyBase0: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.higherStreakTrophies[0]),
  ),
  StreakHigherTrophyBase1: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.higherStreakTrophies[1]),
  ),
  StreakHigherTrophyBase2: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.higherStreakTrophies[2]),
  ),
  StreakHigherTrophyBase3: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.higherStreakTrophies[3]),
  ),
  StreakHigherTrophyBase4: drawing(156, 210, () =>
    import('./drawings/streakTrophies').then((it) => it.higherStreakTrophies[4]),
  ),

  // First run and medals
  FirstRunTrophyBase: drawing(210, 210, () =>
    import('./drawings/medals').then((it) => it.FirstRunTrophyBase),
  ),
  FirstRunTrophyBackground: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.firstRunBackground.page),
  ),
  FirstRunShareBackground: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.firstRunBackground.share),
  ),
  FirstRunCongratsGraphic: drawing(343, 198, () =>
    import('./drawings/FirstRunCongratsGraphic').then((it) => it.FirstRunCongratsGraphic),
  ),
  FiveKMedal: drawing(210, 210, () => import('./drawings/medals').then((it) => it.FiveKMedal)),
  FiveKMedalBackground: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.fiveKBackground.page),
  ),
  FiveKMedalShareBackground: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.fiveKBackground.share),
  ),
  TenKMedal: drawing(210, 210, () => import('./drawings/medals').then((it) => it.TenKMedal)),
  TenKMedalBackground: drawing(390, 404, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.tenKBackground.page),
  ),
  TenKMedalShareBackground: drawing(360, 360, () =>
    import('./drawings/trophyBackgrounds').then((it) => it.tenKBackground.share),
  ),
  PerfectWeekMedal: drawing(210, 210, () => import('./drawings/medals').then((it) => it.PerfectWeekMedal)),

  // Permissions
  LocationPermissionHero: drawing(240, 158, () =>
    import('./drawings/LocationPermissionHero').then((it) => it.LocationPermissionHero),
  ),
  AlwaysLocationPermissionHero: drawing(240, 158, () =>
    import('./drawings/AlwaysLocationPermissionHero').then((it) => it.AlwaysLocationPermissionHero),
  ),
  MotionPermissionHero: drawing(240, 158, () =>
    import('./drawings/MotionPermissionHero').then((it) => it.MotionPermissionHero),
  ),
  NotificationsPermissionHero: drawing(240, 158, () =>
    import('./drawings/NotificationsPermissionHero').then((it) => it.NotificationsPermissionHero),
  ),

  // Training plans
  FIVE_K_PLAN_IMAGE: drawing(390, 264, () => import('./drawings/FiveKPlan').then((it) => it.FiveKPlan)),
  WEIGHT_LOSS_PLAN_IMAGE: drawing(390, 264, () =>
    import('./drawings/WeightLossPlan').then((it) => it.WeightLossPlan),
  ),
  TEN_K_PLAN_IMAGE: drawing(390, 264, () => import('./drawings/TenKPlan').then((it) => it.TenKPlan)),
  TWENTY_ONE_K_PLAN_IMAGE: drawing(390, 264, () =>
    import('./drawings/TwentyOneKPlan').then((it) => it.TwentyOneKPlan),
  ),

  // Body assessment
  MlAssessmentBanner: drawing(343, 200, () =>
    import('./drawings/MlAssessmentBanner').then((it) => it.MlAssessmentBanner),
  ),
  MlAssessmentDetectingPosition: drawing(120, 120, () =>
    import('./drawings/MlAssessmentDetectingPosition').then((it) => it.MlAssessmentDetectingPosition),
  ),
  MlAssessmentDetectedPosition: drawing(56, 56, () =>
    import('./drawings/MlAssessmentDetectedPosition').then((it) => it.MlAssessmentDetectedPosition),
  ),
  MlAssessmentGyroInvalid: drawing(274, 187, () =>
    import('./drawings/MlAssessmentGyroInvalid').then((it) => it.MlAssessmentGyroInvalid),
  ),
  MlAssessmentGyroValid: drawing(274, 187, () =>
    import('./drawings/MlAssessmentGyroValid').then((it) => it.MlAssessmentGyroValid),
  ),

  // Languages
  flagUnitedStates: drawing(60, 40, () => import('./drawings/flags').then((it) => it.flagUnitedStates)),
  flagFrance: drawing(60, 40, () => import('./drawings/flags').then((it) => it.flagFrance)),
  flagSpain: drawing(60, 40, () => import('./drawings/flags').then((it) => it.flagSpain)),
  flagItaly: drawing(60, 40, () => import('./drawings/flags').then((it) => it.flagItaly)),
  flagGermany: drawing(60, 40, () => import('./drawings/flags').then((it) => it.flagGermany)),

  // The app and the watch
  TarvoLogo: drawing(235, 73, () => import('./drawings/TarvoLogo').then((it) => it.TarvoLogo)),
  AppUpdateHero: drawing(250, 178, () => import('./drawings/AppUpdateHero').then((it) => it.AppUpdateHero)),
  AppleWatchFrontGraphic: drawing(122, 187, () =>
    import('./drawings/AppleWatchFrontGraphic').then((it) => it.AppleWatchFrontGraphic),
  ),
  AppleWatchSideGraphic: drawing(60, 187, () =>
    import('./drawings/AppleWatchSideGraphic').then((it) => it.AppleWatchSideGraphic),
  ),
};
