#include "match/running/tables/AIRunnerConstTBL.h"

TABLE(AIRunnerConstTBL)
