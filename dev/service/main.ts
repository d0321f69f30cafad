/*
 * Starts the service with English switched on, at the environment's port and host.
 */
import { startService } from '.';

const { SERVICE_PORT, SERVICE_HOST } = process.env;
startService({ port: Number(SERVICE_PORT), host: SERVICE_HOST, speaksEnglish: true });
