import { startServer } from './server';

const port = Number(process.env.PORT ?? 4100);

const reasons: Record<string, string> = {
  EADDRINUSE: `Port ${port} or ${port + 1} is taken: set PORT to another.`,
  ERR_SOCKET_BAD_PORT: `PORT is "${process.env.PORT}": set it to a number below 65535.`,
};

startServer({ port, outsidePort: port && port + 1, host: process.env.HOST, build: process.env.BUILD }).then(
  ({ address }) => console.log(`\nVelmora is ready: http://localhost:${new URL(address).port}\n`),
  (error) => {
    console.error(reasons[error.code] ?? error);
    process.exit(1);
  },
);
