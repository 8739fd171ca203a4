/** The server's error of one form field; `field` is the field's name in the form. */
export interface FieldError {
  field: string;
  error: string;
}
