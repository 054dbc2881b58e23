#pragma once

#include "team/roster/Roster.h"

struct TeamAbilityData;

/// A deck badge holds only while enough players of the team meet its condition.
namespace TeamManage::Utility {

using Badges = std::vector<const TeamAbilityData*>;

/// The deck badges that the roster would lose with this team.
Badges GetAutoLineupDeckCheck(const Roster& roster, const Roster::Cards& lstPlayer);
/// The same for the roster's own team, once `entering` has replaced `leaving`.
Badges GetLineupDeckCheck(const Roster& roster, const Ptr<PlayerBase>& leaving, const Ptr<PlayerBase>& entering);

}  // namespace TeamManage::Utility
