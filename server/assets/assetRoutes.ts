import { parse } from 'node:path';
import { fileURLToPath } from 'node:url';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Topic } from '../frame/context';
import { createCueStore } from './createCueStore';
import { findClip } from './findClip';
import { findPicture } from './pictures/findPicture';

const clips = fileURLToPath(new URL('./files', import.meta.url));

/**
 * Serves the files that the app downloads. Pictures are drawn, and the coach's cues are spoken, from what their file
 * names say.
 */
export const assetRoutes: Topic = (app) => {
  const findCue = createCueStore();
  app.get('/assets/images/:address{.+}', (c) => {
    const picture = findPicture(c.req.param('address'));
    return picture ? c.body(picture, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  });
  app.get('/assets/audio/:language/:voice/:file{.+\\.mp3}', async (c) => {
    const cue = await findCue(c.req.param());
    return cue ? c.body(cue, 200, { 'Content-Type': 'audio/wav' }) : c.notFound();
  });
  app.get(
    '/assets/videos/exercises/:film{\\w+\\.mp4}',
    serveStatic({ root: clips, rewriteRequestPath: (address) => findClip(parse(address).name) }),
  );
  app.get('/assets/live-chat/index.html', (c) => c.html(liveChatPage));
  app.get('/hc/:language', (c) => c.html(writePage('Help center')));
  app.get('/:language/general-conditions', (c) => c.html(writePage('Terms and Conditions')));
  app.get('/:language/data-protection-policy', (c) => c.html(writePage('Privacy Policy')));
};

/** The chat with support. The app sets `webWidgetName` before the page's own scripts run. */
const liveChatPage = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Support</title>
<style>body { font: 16px/1.5 sans-serif; margin: 24px; color: #0f1219 }</style>
<h1>Hello, <span id="name">Guest</span></h1>
<p>This is the local backend. Nobody from support reads here.</p>
<script>
  if (window.webWidgetName) document.getElementById('name').textContent = window.webWidgetName;
</script>
</html>`;

/** A page of the product's web site. */
const writePage = (title: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>body { font: 16px/1.5 sans-serif; margin: 24px; color: #0f1219 }</style>
<h1>${title}</h1>
<p>This is the local backend. The real pages are elsewhere.</p>
</html>`;
