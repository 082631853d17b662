import { createPlatform } from './platform';

const port = Number(process.env.PLATFORM_PORT ?? 4010);

createPlatform()
  .listen({ port, host: '::' })
  .then(() => console.log(`The local platform answers on port ${port}.`))
  .catch((error: Error) => {
    console.error(`The local platform can't start: ${error.message}`);
    process.exit(1);
  });
