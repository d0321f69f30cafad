import { startService } from '.';

startService({ port: Number(process.env.SERVICE_PORT) });
