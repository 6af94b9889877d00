/** Steps a minute at a speed in metres per second, for somebody of that height in centimetres. */
export function calculateSteps(speed: number, height?: number): string {
  if (!height) return '0';
  const stride = height * 0.004;
  return String(Math.round((Math.max(speed, 0) / stride) * 60));
}
