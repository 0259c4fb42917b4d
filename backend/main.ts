import { createBackend } from './createBackend';

createBackend(Number(process.env.PORT ?? 4000))
  .listen()
  .then((url) => console.log(`Yorbel back-end at ${url}`));
