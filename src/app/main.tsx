// First, so that the storage has its answers ready when the store asks.
import '@/platform/storage';
import { registerRootComponent } from 'expo';
import { App } from './App';

registerRootComponent(App);
