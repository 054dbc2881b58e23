#include "engine/services/ProgramName.h"

const char kProgramName[] = "engine-test";
