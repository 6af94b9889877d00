import type { z } from 'zod';
import type { generalAnswersForm } from '../onboarding/answers';

export const usualAnswers = {
  gender: 'female',
  had_exercise: 'yes',
  goal: 'goal_lose_weight',
  running_surface: 'pavement',
  estimated_distance: 'up_to_1_km',
  preferred_time: ['morning'],
  weekday: [1, 3, 5],
  problems: ['none'],
  emotional_state: 'emotion_happy',
  would_like_meal_plan: 'meal_plan_no',
  age: 34,
  height: 168,
  weight: 78,
  desired_weight: 68,
  unit_system: 'metric',
} satisfies z.input<typeof generalAnswersForm>;

/** Walks a new person through the backend at this address, as the app does: questionnaire, address, code. */
export async function signUp(
  url: string,
  email: string,
  answers: z.input<typeof generalAnswersForm> = usualAnswers,
) {
  const { code } = await send<{ code: string }>(`${url}/api/funnels/6/quiz-data`, 'POST', answers);
  await send(`${url}/api/leads/${code}`, 'PATCH', { email });
  return signIn(url, email);
}

/** Signs in somebody who has an account. */
export async function signIn(url: string, email: string) {
  await send(`${url}/api/auth/init`, 'POST', { email });
  const { code: otp } = await send<{ code: string }>(`${url}/dev/codes/${encodeURIComponent(email)}`, 'GET');
  const tokens = await send<{ id_token: string; refresh_token: string }>(`${url}/api/auth`, 'POST', {
    email,
    otp,
  });
  const details = `${url}/api/v2/client/details`;
  const { code } = await send<{ code: string }>(details, 'GET', undefined, tokens.id_token);
  return { code, idToken: tokens.id_token, refreshToken: tokens.refresh_token };
}

async function send<Reply>(url: string, method: string, body?: unknown, token?: string): Promise<Reply> {
  const response = await fetch(url, {
    method,
    headers: { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const reply = await response.json();
  if (!response.ok) throw new Error(`${method} ${url} was refused: ${reply.error_message}`);
  return reply;
}
