#include "standin/versus/VersusRecord.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(VersusRecord)
