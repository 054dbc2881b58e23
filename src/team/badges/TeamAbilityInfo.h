#pragma once

#include "app/helpers/ExpireTimer.h"
#include "cards/rosters/TeamAbilityTBL.h"

/// How far the user has come with one badge (`TeamAbility`). Some badges are produced, which takes time.
struct TeamAbilityInfo {
  const TeamAbilityData& data() const { return *row; }
  int teamAbilityID() const { return row->uID; }
  bool bComplete() const { return state == TeamAbilityState::Complete; }
  /// The price of finishing the production at once; 0 if none is running.
  int GetCashCount() const;
  /// Whether it is an enchant badge, and enough cards of the roster have grown to the level that it asks for.
  bool GetEnchantDeckActive(int rosterNo) const;

  Ptr<const TeamAbilityData> row;
  TeamAbilityState state = TeamAbilityState::None;
  /// Runs out when the production is finished.
  ExpireTimer timer = {};
};
