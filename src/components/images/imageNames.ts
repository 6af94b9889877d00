// Without `as const`, a name that is put into a record or a list would become a plain `string` there.

// Runs and workouts
export const ImageMapPlaceholder = 'ImageMapPlaceholder' as const;
export const FreeRunPlaceholder = 'FreeRunPlaceholder' as const;
export const HistoryRunThumbnail = 'HistoryRunThumbnail' as const;
export const NoRunsIcon = 'NoRunsIcon' as const;
export const IconWorkoutProgressReps = 'IconWorkoutProgressReps' as const;
export const IconWorkoutProgressCompleted = 'IconWorkoutProgressCompleted' as const;

// Coach chat and inbox
export const ChatCoachAvatar = 'ChatCoachAvatar' as const;
export const NoMessages = 'NoMessages' as const;

// Onboarding
export const LandingGraphic = 'LandingGraphic' as const;
export const QuizWelcomeGraphic = 'QuizWelcomeGraphic' as const;
export const SummaryBefore = 'SummaryBefore' as const;
export const SummaryAfter = 'SummaryAfter' as const;
export const CalculatingForegroundGraphic = 'CalculatingForegroundGraphic' as const;

// Account
export const AccountDeletedGraphic = 'AccountDeletedGraphic' as const;
export const RequestSentGraphic = 'RequestSentGraphic' as const;

// Streak trophies
export const StreakBackground0 = 'StreakBackground0' as const;
export const StreakBackground1 = 'StreakBackground1' as const;
export const StreakBackground2 = 'StreakBackground2' as const;
export const StreakBackground3 = 'StreakBackground3' as const;
export const StreakBackground4 = 'StreakBackground4' as const;
export const StreakLowerShareBackground0 = 'StreakLowerShareBackground0' as const;
export const StreakLowerShareBackground1 = 'StreakLowerShareBackground1' as const;
export const StreakLowerShareBackground2 = 'StreakLowerShareBackground2' as const;
export const StreakLowerShareBackground3 = 'StreakLowerShareBackground3' as const;
export const StreakLowerShareBackground4 = 'StreakLowerShareBackground4' as const;
export const StreakTrophyBase0 = 'StreakTrophyBase0' as const;
export const StreakTrophyBase1 = 'StreakTrophyBase1' as const;
export const StreakTrophyBase2 = 'StreakTrophyBase2' as const;
export const StreakTrophyBase3 = 'StreakTrophyBase3' as const;
export const StreakTrophyBase4 = 'StreakTrophyBase4' as const;
export const StreakHigherBackground0 = 'StreakHigherBackground0' as const;
export const StreakHigherBackground1 = 'StreakHigherBackground1' as const;
export const StreakHigherBackground2 = 'StreakHigherBackground2' as const;
export const StreakHigherBackground3 = 'StreakHigherBackground3' as const;
export const StreakHigherBackground4 = 'StreakHigherBackground4' as const;
export const StreakHigherShareBackground0 = 'StreakHigherShareBackground0' as const;
export const StreakHigherShareBackground1 = 'StreakHigherShareBackground1' as const;
export const StreakHigherShareBackground2 = 'StreakHigherShareBackground2' as const;
export const StreakHigherShareBackground3 = 'StreakHigherShareBackground3' as const;
export const StreakHigherShareBackground4 = 'StreakHigherShareBackground4' as const;
export const StreakHigherTrophyBase0 = 'StreakHigherTrophyBase0' as const;
export const StreakHigherTrophyBase1 = 'StreakHigherTrophyBase1' as const;
export const StreakHigherTrophyBase2 = 'StreakHigherTrophyBase2' as const;
export const StreakHigherTrophyBase3 = 'StreakHigherTrophyBase3' as const;
export const StreakHigherTrophyBase4 = 'StreakHigherTrophyBase4' as const;

// First run and medals
export const FirstRunTrophyBase = 'FirstRunTrophyBase' as const;
export const FirstRunTrophyBackground = 'FirstRunTrophyBackground' as const;
export const FirstRunShareBackground = 'FirstRunShareBackground' as const;
export const FirstRunCongratsGraphic = 'FirstRunCongratsGraphic' as const;
export const FiveKMedal = 'FiveKMedal' as const;
export const FiveKMedalBackground = 'FiveKMedalBackground' as const;
export const FiveKMedalShareBackground = 'FiveKMedalShareBackground' as const;
export const TenKMedal = 'TenKMedal' as const;
export const TenKMedalBackground = 'TenKMedalBackground' as const;
export const TenKMedalShareBackground = 'TenKMedalShareBackground' as const;
export const PerfectWeekMedal = 'PerfectWeekMedal' as const;

// Permissions
export const LocationPermissionHero = 'LocationPermissionHero' as const;
export const AlwaysLocationPermissionHero = 'AlwaysLocationPermissionHero' as const;
export const MotionPermissionHero = 'MotionPermissionHero' as const;
export const NotificationsPermissionHero = 'NotificationsPermissionHero' as const;

// Training plans
export const FIVE_K_PLAN_IMAGE = 'FIVE_K_PLAN_IMAGE' as const;
export const WEIGHT_LOSS_PLAN_IMAGE = 'WEIGHT_LOSS_PLAN_IMAGE' as const;
export const TEN_K_PLAN_IMAGE = 'TEN_K_PLAN_IMAGE' as const;
export const TWENTY_ONE_K_PLAN_IMAGE = 'TWENTY_ONE_K_PLAN_IMAGE' as const;

// Body assessment
export const MlAssessmentBanner = 'MlAssessmentBanner' as const;
export const MlAssessmentDetectingPosition = 'MlAssessmentDetectingPosition' as const;
export const MlAssessmentDetectedPosition = 'MlAssessmentDetectedPosition' as const;
export const MlAssessmentGyroInvalid = 'MlAssessmentGyroInvalid' as const;
export const MlAssessmentGyroValid = 'MlAssessmentGyroValid' as const;

// Languages
export const flagUnitedStates = 'flagUnitedStates' as const;
export const flagFrance = 'flagFrance' as const;
export const flagSpain = 'flagSpain' as const;
export const flagItaly = 'flagItaly' as const;
export const flagGermany = 'flagGermany' as const;

// The app and the watch
export const TarvoLogo = 'TarvoLogo' as const;
export const AppUpdateHero = 'AppUpdateHero' as const;
export const AppleWatchFrontGraphic = 'AppleWatchFrontGraphic' as const;
export const AppleWatchSideGraphic = 'AppleWatchSideGraphic' as const;
