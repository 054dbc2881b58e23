#include "social/club/create/ClubDefineTBL.h"

TABLE(ClubDefineTBL)
