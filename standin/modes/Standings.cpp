#include "standin/modes/Standings.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Standings)
