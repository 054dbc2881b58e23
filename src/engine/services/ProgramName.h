#pragma once

/// One word in lower case, defined by the program. It names the data folder and salts the device's id.
extern const char kProgramName[];
