#include "standin/pieces/Pieces.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Pieces)
