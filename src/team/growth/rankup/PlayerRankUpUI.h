#pragma once

#include "team/growth/GrowthTab.h"

/// The rank-up tab: stars for a card at the highest enchant level.
// Partial: only what the hub calls.
class PlayerRankUpUI : public GrowthTab {};
