export { type AppAction, defineAction } from './actions';
export { type ApiRequestAction, apiRequest, defineRequest, type RequestFamily } from './apiRequest';
export { type Deferred, deferredDispatch } from './deferred';
export { defineReset, serverRequests, silencePart } from './requests';
export { askServer, isolated, pause, putAction, waitFor } from './workflowSteps';
