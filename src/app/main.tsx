// Modules run when something of theirs is used. These have to be there before that: the storage has its answers
// ready when the store asks, the phone's frame is measured before anybody else reads it, the back button hears
// of a press before the navigation does, and a notice that is due while the app starts is shown.
import '@/platform/storage';
import '@/platform/frame';
import '@/platform/backButton';
import '@/platform/notifications';
import { registerRootComponent } from 'expo';
import { App } from './App';

registerRootComponent(App);
