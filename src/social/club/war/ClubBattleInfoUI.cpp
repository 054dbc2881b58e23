#include "social/club/war/ClubBattleInfoUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Club/House/BattleInfoUI", ClubBattleInfoUI)
