import { z } from 'zod';
import { configData } from '@/config/configData';
import { TarvoLanguages } from '@/constants/languages';
import { UnitSystems } from '@/constants/units';
import type { Topic } from '../frame/context';
import { localDay } from '../frame/localDay';
import { weightsOf } from '../history/weights';
import { bodyFigures } from '../onboarding/answers';
import { clientsOf, toClientRecord } from '../session/clients';
import { readSignedIn, signedInClient } from '../session/signedInClient';

const settingsForm = z.object({
  timezone: z.string().refine(isTimeZone, 'There is no such time zone').optional(),
  week_start_day: z.enum(['monday', 'sunday']).optional(),
});

/** A first and a last name of a hundred letters each, and the space between them. */
const longestName = 201;

const personalDataForm = z.object({
  name: z.string().trim().max(longestName).nullish(),
  age: bodyFigures.age.optional(),
  height: bodyFigures.height.optional(),
  weight: bodyFigures.weight.optional(),
  target_weight: bodyFigures.weight.optional(),
});

const problemForm = z.object({
  email: z.string(),
  subject: z.string().min(1),
  feature: z.string().nullable().default(null),
  note: z.string().trim().min(1).max(10_000),
});

/** The profile, the settings and the account itself. */
export const settingsRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);

  // All three answer with the whole record. If the time zone or the first day of the week were missing in one of them,
  // the app would send both again.
  for (const path of ['/api/v2/client/details', '/api/v2/client/settings', '/api/v2/lead/details']) {
    app.get(path, (c) => c.json(toClientRecord(signedInClient(c, context))));
  }

  app.get('/api/config', (c) => {
    signedInClient(c, context);
    return c.json({ success: true, data: configData });
  });

  app.patch('/api/client/settings', async (c) => {
    const { client, body } = await readSignedIn(c, context, settingsForm);
    if (!client.timezone && body.timezone) {
      weightsOf(context).dateFirst(client.code, localDay(new Date(client.created_at), body.timezone));
    }
    clients.update(client.code, body);
    return c.json({ success: true });
  });

  app.post('/api/client/language', async (c) => {
    const form = z.object({ language: z.enum(TarvoLanguages) });
    const { client, body } = await readSignedIn(c, context, form);
    clients.update(client.code, { locale: body.language });
    return c.json({ success: true });
  });

  app.post('/api/client/units', async (c) => {
    const { client, body } = await readSignedIn(c, context, z.object({ units: z.enum(UnitSystems) }));
    clients.update(client.code, { unit: body.units });
    return c.json({ success: true });
  });

  app.post('/api/client/personal-data', async (c) => {
    const { client, body } = await readSignedIn(c, context, personalDataForm);
    const { name, weight, ...figures } = body;
    clients.updateProfile(client.code, { ...figures, name: name || client.profile?.name });
    if (weight !== undefined && weight !== client.profile?.weight) {
      weightsOf(context).log(client.code, { weight, date: localDay(context.now(), client.timezone) });
    }
    return c.json(toClientRecord(signedInClient(c, context)));
  });

  app.post('/api/client/submit-issue', async (c) => {
    const { client, body } = await readSignedIn(c, context, problemForm);
    const sent_at = context.now().toISOString();
    context.store.table('problemReports').set(`${client.code}/${sent_at}`, { ...body, sent_at });
    return c.json({ success: true });
  });

  app.delete('/api/client', async (c) => {
    const form = z.object({ reason: z.string().min(1).max(100) });
    const { client, body } = await readSignedIn(c, context, form);
    context.store.forget(client.code);
    context.log(`An account was deleted: ${JSON.stringify(body.reason)}`);
    return c.json({ success: true });
  });
};

function isTimeZone(name: string) {
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone: name }));
  } catch {
    return false;
  }
}
