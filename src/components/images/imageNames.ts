// Runs and workouts
export const ImageMapPlaceholder = 'ImageMapPlaceholder';
export const FreeRunPlaceholder = 'FreeRunPlaceholder';
export const IconWorkoutProgressReps = 'IconWorkoutProgressReps';
export const IconWorkoutProgressCompleted = 'IconWorkoutProgressCompleted';

// Coach chat
export const ChatCoachAvatar = 'ChatCoachAvatar';

// Onboarding
export const LandingGraphic = 'LandingGraphic';
export const QuizWelcomeGraphic = 'QuizWelcomeGraphic';
export const SummaryBefore = 'SummaryBefore';
export const SummaryAfter = 'SummaryAfter';
export const CalculatingForegroundGraphic = 'CalculatingForegroundGraphic';

// Account
export const AccountDeletedGraphic = 'AccountDeletedGraphic';
export const RequestSentGraphic = 'RequestSentGraphic';

// Streak trophies
export const StreakBackground0 = 'StreakBackground0';
export const StreakBackground1 = 'StreakBackground1';
export const StreakBackground2 = 'StreakBackground2';
export const StreakBackground3 = 'StreakBackground3';
export const StreakBackground4 = 'StreakBackground4';
export const StreakLowerShareBackground0 = 'StreakLowerShareBackground0';
export const StreakLowerShareBackground1 = 'StreakLowerShareBackground1';
export const StreakLowerShareBackground2 = 'StreakLowerShareBackground2';
export const StreakLowerShareBackground3 = 'StreakLowerShareBackground3';
export const StreakLowerShareBackground4 = 'StreakLowerShareBackground4';
export const StreakTrophyBase0 = 'StreakTrophyBase0';
export const StreakTrophyBase1 = 'StreakTrophyBase1';
export const StreakTrophyBase2 = 'StreakTrophyBase2';
export const StreakTrophyBase3 = 'StreakTrophyBase3';
export const StreakTrophyBase4 = 'StreakTrophyBase4';
export const StreakHigherBackground0 = 'StreakHigherBackground0';
export const StreakHigherBackground1 = 'StreakHigherBackground1';
export const StreakHigherBackground2 = 'StreakHigherBackground2';
export const StreakHigherBackground3 = 'StreakHigherBackground3';
export const StreakHigherBackground4 = 'StreakHigherBackground4';
export const StreakHigherShareBackground0 = 'StreakHigherShareBackground0';
export const StreakHigherShareBackground1 = 'StreakHigherShareBackground1';
export const StreakHigherShareBackground2 = 'StreakHigherShareBackground2';
export const StreakHigherShareBackground3 = 'StreakHigherShareBackground3';
export const StreakHigherShareBackground4 = 'StreakHigherShareBackground4';
export const StreakHigherTrophyBase0 = 'StreakHigherTrophyBase0';
export const StreakHigherTrophyBase1 = 'StreakHigherTrophyBase1';
export const StreakHigherTrophyBase2 = 'StreakHigherTrophyBase2';
export const StreakHigherTrophyBase3 = 'StreakHigherTrophyBase3';
export const StreakHigherTrophyBase4 = 'StreakHigherTrophyBase4';

// First run and medals
export const FirstRunTrophyBase = 'FirstRunTrophyBase';
export const FirstRunTrophyBackground = 'FirstRunTrophyBackground';
export const FirstRunShareBackground = 'FirstRunShareBackground';
export const FirstRunCongratsGraphic = 'FirstRunCongratsGraphic';
export const FiveKMedal = 'FiveKMedal';
export const FiveKMedalBackground = 'FiveKMedalBackground';
export const FiveKMedalShareBackground = 'FiveKMedalShareBackground';
export const TenKMedal = 'TenKMedal';
export const TenKMedalBackground = 'TenKMedalBackground';
export const TenKMedalShareBackground = 'TenKMedalShareBackground';
export const PerfectWeekMedal = 'PerfectWeekMedal';

// Permissions
export const LocationPermissionHero = 'LocationPermissionHero';
export const AlwaysLocationPermissionHero = 'AlwaysLocationPermissionHero';
export const MotionPermissionHero = 'MotionPermissionHero';
export const NotificationsPermissionHero = 'NotificationsPermissionHero';

// Training plans
export const FIVE_K_PLAN_IMAGE = 'FIVE_K_PLAN_IMAGE';
export const WEIGHT_LOSS_PLAN_IMAGE = 'WEIGHT_LOSS_PLAN_IMAGE';
export const TEN_K_PLAN_IMAGE = 'TEN_K_PLAN_IMAGE';
export const TWENTY_ONE_K_PLAN_IMAGE = 'TWENTY_ONE_K_PLAN_IMAGE';

// Body assessment
export const MlAssessmentBanner = 'MlAssessmentBanner';
export const MlAssessmentDetectingPosition = 'MlAssessmentDetectingPosition';
export const MlAssessmentDetectedPosition = 'MlAssessmentDetectedPosition';
export const MlAssessmentGyroInvalid = 'MlAssessmentGyroInvalid';
export const MlAssessmentGyroValid = 'MlAssessmentGyroValid';

// Languages
export const flagUnitedStates = 'flagUnitedStates';
export const flagFrance = 'flagFrance';
export const flagSpain = 'flagSpain';
export const flagItaly = 'flagItaly';
export const flagGermany = 'flagGermany';

// The app and the watch
export const TarvoLogo = 'TarvoLogo';
export const AppUpdateHero = 'AppUpdateHero';
export const AppleWatchFrontGraphic = 'AppleWatchFrontGraphic';
export const AppleWatchSideGraphic = 'AppleWatchSideGraphic';
