#pragma once

#include "team/growth/GrowthTab.h"

/// The potential tab: opens and grows the steps of an awakened card's stats.
// Partial: only what the hub calls.
class PlayerPotentialUI : public GrowthTab {};
