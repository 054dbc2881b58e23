#include "social/club/buffs/ClubBuffItemUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Club/ItemUI/ClubBuffItemUI", ClubBuffItemUI)
