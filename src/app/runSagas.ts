import type { Saga, SagaMiddleware } from 'redux-saga';

/** Starts each workflow by itself: one that fails leaves the others running. They get the middleware that runs them. */
export function runSagas(middleware: SagaMiddleware, workflows: Saga[]) {
  for (const workflow of workflows) middleware.run(workflow, middleware);
}
