type Channels = [red: number, green: number, blue: number];

/** Mixes two "#rrggbb" colours; `weight` is the share of the first. */
export function blend(weight: number, [first, second]: [string, string]): string {
  const [from, to] = [htc(first), htc(second)];
  const mix = (channel: 0 | 1 | 2) => Math.ceil(from[channel] * weight + to[channel] * (1 - weight));
  return cfa([mix(0), mix(1), mix(2)]);
}

/** The colour at `weight` on a scale with stops at 0, 0.5 and 1. */
export function blend3Colors(weight: number, colors: readonly string[]): string {
  const [start, middle, end] = colors;
  if (start === undefined || middle === undefined || end === undefined) return 'transparent';
  if (weight <= 0) return start;
  if (weight >= 1) return end;
  if (weight < 0.5) return blend(weight / 0.5, [middle, start]);
  if (weight > 0.5) return blend((weight - 0.5) / 0.5, [end, middle]);
  return middle;
}

/** `color` is a "#rrggbb" text. */
export function addAlpha(color: string, alpha: number): string {
  return alpha >= 1 ? color : color + toHex(Math.round(Math.max(alpha, 0) * 255));
}

/** The channels of a "#rrggbb" text. */
export function htc(color: string): Channels {
  const value = Number.parseInt(color.replace('#', ''), 16);
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255];
}

/** The "#rrggbb" text for these channels. */
export const cfa = (channels: Channels) => `#${channels.map((channel) => toHex(lim(channel))).join('')}`;

export const lim = (channel: number) => Math.min(Math.max(channel, 0), 255);

export const toHex = (channel: number) => channel.toString(16).padStart(2, '0');
