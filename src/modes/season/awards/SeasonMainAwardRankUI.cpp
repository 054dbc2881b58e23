/*
 * Ties the ticker's class to its layout.
 */
#include "modes/season/awards/SeasonMainAwardRankUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Season/Item/AwardTicker", SeasonMainAwardRankUI)
