/** The body of a backend reply, as far as every caller judges it. */
export interface ApiResponseBody<Data = unknown> {
  /** Exactly false means that the call failed. */
  success?: boolean;
  /** A number from 500 to 599 means that the call failed. Some endpoints put the state of a plan or a meal here. */
  status?: number | string;
  /** The server's reason: often a code that is also a key of the "exceptions" texts. */
  error_message?: string;
  data?: Data;
}
