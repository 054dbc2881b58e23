#pragma once

#include "team/growth/GrowthTab.h"

/// The transfer tab: one awakened card gives its better stats to another.
// Partial: only what the hub calls.
class PlayerStatsTransferUI : public GrowthTab {};
