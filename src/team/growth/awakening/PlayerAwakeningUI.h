#pragma once

#include "team/growth/GrowthTab.h"

/// The awakening tab: a card of the highest rank is charged and awakened.
// Partial: only what the hub calls.
class PlayerAwakeningUI : public GrowthTab {};
