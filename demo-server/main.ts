/*
 * Starts the server with settings from the environment, and exits with status 1 and a reason if
 * the style is unknown or the start fails.
 */
import { type JsonStyle, jsonStyles } from './jsonStyle';
import { startServer } from './server';

const port = Number(process.env.PORT ?? 4100);
const jsonStyle = (process.env.JSON_STYLE ?? 'plain') as JsonStyle;
if (!Object.hasOwn(jsonStyles, jsonStyle)) {
  console.error(`JSON_STYLE is "${jsonStyle}": set it to ${Object.keys(jsonStyles).join(', ')}.`);
  process.exit(1);
}

const reasons: Record<string, string> = {
  EADDRINUSE: `Port ${port} or ${port + 1} is taken: set PORT to another.`,
  ERR_SOCKET_BAD_PORT: `PORT is "${process.env.PORT}": set it to a number below 65535.`,
};

// `port &&` keeps 0 as 0 instead of asking for port 1; the message takes the port from `address`.
startServer({ port, outsidePort: port && port + 1, host: process.env.HOST, build: process.env.BUILD, jsonStyle }).then(
  ({ address }) => console.log(`\nVelmora is ready: http://localhost:${new URL(address).port}\n`),
  (error) => {
    console.error(reasons[error.code] ?? error);
    process.exit(1);
  },
);
