import type { Context } from 'hono';
import { z } from 'zod';
import { TarvoLanguages } from '@/constants/languages';
import type { Topic } from '../frame/context';
import { localDay } from '../frame/localDay';
import { Refusal } from '../frame/Refusal';
import { readBody } from '../frame/readInput';
import { weightsOf } from '../history/weights';
import { clientsOf, emailForm, FUNNEL, newClient } from '../session/clients';
import { readSignedIn, signedInClient } from '../session/signedInClient';
import { type GeneralAnswers, generalAnswersForm, toProfile } from './answers';
import { generalQuestions, nutritionQuestions, QUIZ_VERSION } from './questions';
import { summarizeAnswers } from './summarizeAnswers';

/** The questionnaires, and the road from their answers to an account. */
export const onboardingRoutes: Topic = (app, context) => {
  const clients = clientsOf(context);

  app.get('/api/funnels', (c) => c.json({ [FUNNEL]: { quiz: QUIZ_VERSION } }));
  app.get('/api/funnels/quizzes/nutrition', (c) => {
    signedInClient(c, context);
    return c.json({ questions: nutritionQuestions });
  });
  app.get('/api/funnels/:funnel/quizzes', (c) => {
    checkFunnel(c.req.param('funnel'));
    return c.json({ questions: generalQuestions });
  });

  app.post('/api/funnels/:funnel/quiz-data', async (c) => {
    checkFunnel(c.req.param('funnel'));
    const answers = await readBody(c, generalAnswersForm);
    const lead = newClient(context.now(), { locale: readLanguage(c) });
    clients.add(lead);
    keepAnswers(lead.code, answers);
    return c.json({ success: true, code: lead.code });
  });

  app.post('/api/client/quiz-answers', async (c) => {
    const { client, body } = await readSignedIn(c, context, z.object({ data: generalAnswersForm }));
    keepAnswers(client.code, body.data);
    return c.json({ success: true, code: client.code });
  });

  app.patch('/api/leads/:code', async (c) => {
    const { email } = await readBody(c, z.object({ email: emailForm }));
    const lead = findPerson(c.req.param('code'));
    if (lead.has_signed_in && lead.email !== email) {
      throw new Refusal(409, 'This account has its address already');
    }
    const owner = clients.byEmail(email);
    // If somebody has signed in with this address, it stays theirs: the code is sent to them, and the person with these
    // answers gets no address. If nobody has, the address goes to whoever named it last.
    if (owner?.has_signed_in) return c.json({ success: true });
    if (owner) clients.update(owner.code, { email: undefined });
    clients.update(lead.code, { email });
    return c.json({ success: true });
  });

  app.get('/api/leads/:code/summary', (c) => {
    const { profile } = findPerson(c.req.param('code'));
    if (!profile) throw new Refusal(404, 'There are no answers to sum up');
    return c.json(summarizeAnswers(profile, context.now()));
  });

  function keepAnswers(code: string, answers: GeneralAnswers) {
    const person = clients.update(code, { profile: toProfile(answers), answers, unit: answers.unit_system });
    const date = localDay(context.now(), person.timezone);
    weightsOf(context).log(code, { weight: answers.weight, date });
  }

  function findPerson(code: string) {
    const person = clients.get(code);
    if (!person) throw new Refusal(404, 'There is nobody with this code');
    return person;
  }
};

function checkFunnel(funnel: string) {
  if (funnel !== String(FUNNEL)) throw new Refusal(404, 'There is no such funnel');
}

function readLanguage(c: Context) {
  return z.enum(TarvoLanguages).catch(TarvoLanguages.EN).parse(c.req.header('accept-language')?.slice(0, 2));
}
