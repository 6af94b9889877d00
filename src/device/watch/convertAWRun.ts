import type { RunningSection, TarvoLocation } from '@/records/run';
import type { AWLocation, AWMeasurements, AWPlanRun } from '@/records/watch';
import { ensureNumber } from '@/utils/numbers';

/*
 * Converts runs from the watch to the form in which runs are saved. What the watch could not measure is missing in its
 * records. Here it stays missing, or becomes NaN, which is sent as null.
 */

interface ConvertedSection {
  sections: RunningSection;
  points: TarvoLocation[];
}

/** A free run, or one exercise of a workout. */
export function convertAWRunToRunningSection(record: AWMeasurements): ConvertedSection {
  const section = toSection(record);
  return {
    sections: { ...section, calories: ensureNumber(section.calories) },
    points: toPoints(record.locations),
  };
}

/** A section and its points for each exercise. */
export function convertAWPlanRunToRunningSections({ exercises }: AWPlanRun) {
  const converted = exercises.map(convertAWRunToRunningSection);
  return {
    sections: converted.map(({ sections }) => sections),
    points: converted.map(({ points }) => points),
  };
}

/** The whole workout as one section. */
export const convertAWPlanRunToSingleRunningSection = (run: AWPlanRun): ConvertedSection => ({
  sections: toSection(run),
  points: run.exercises.flatMap(({ locations }) => toPoints(locations)),
});

export const processAppleLocation = (point: AWLocation): TarvoLocation => ({
  latitude: point.latitude,
  longitude: point.longitude,
  speed: point.speed,
  elevation: point.altitude,
  day_time: point.timestamp,
  accuracy: point.horizontalAccuracy,
  altitude_accuracy: point.verticalAccuracy,
});

const toSection = (record: AWMeasurements): RunningSection => ({
  elevation_gain: record.elevationGain,
  distance: record.distance,
  pace: String(record.avgSpeed ?? 0),
  total_time: Math.round(record.duration),
  hr_average: record.avgHeartRate,
  calories: Math.round(record.calories),
});

/** A list can have gaps where the watch had no fix. */
const toPoints = (locations: readonly (AWLocation | null)[]) =>
  locations.flatMap((point) => (point ? processAppleLocation(point) : []));
