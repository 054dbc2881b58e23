#include "engine/services/ProgramName.h"

const char kProgramName[] = "baseball";
