#include "social/club/buffs/ClubMainBuffInfoUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Club/House/BuffInfoUI", ClubMainBuffInfoUI)
