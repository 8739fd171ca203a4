// Installs what the phone's script engine lacks, such as addresses and modules on demand.
import 'expo';
