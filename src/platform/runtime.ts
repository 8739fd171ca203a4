// Installs what the phone's JavaScript engine lacks, such as `URL` and dynamic imports.
import 'expo';
