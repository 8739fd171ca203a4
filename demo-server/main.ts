import { startServer } from './server';

const port = Number(process.env.PORT ?? 4100);

startServer({ port, outsidePort: port && port + 1, host: process.env.HOST, build: process.env.BUILD }).then(
  ({ address }) => console.log(`\nVelmora is ready: http://localhost:${new URL(address).port}\n`),
  (error) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} or ${port + 1} is taken: set PORT to another.` : error);
    process.exit(1);
  },
);
