#pragma once

#include "cards/rosters/Roster.h"

struct TeamAbilityData;

/// A deck badge is a team badge or an enchant badge. A roster can only wear it while enough of its players meet the
/// badge's condition.
namespace TeamManage::Utility {

using Badges = std::vector<const TeamAbilityData*>;

/// The deck badges that the roster would lose if `lstPlayer` were its players.
Badges GetAutoLineupDeckCheck(const Roster& roster, const Roster::Cards& lstPlayer);
/// The deck badges that the roster would lose if `entering` replaced `leaving`.
Badges GetLineupDeckCheck(const Roster& roster, const Ptr<PlayerBase>& leaving, const Ptr<PlayerBase>& entering);

}  // namespace TeamManage::Utility
