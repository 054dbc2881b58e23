#pragma once

#include "cards/rosters/Roster.h"
#include "team/badges/screen/BadgeRequests.h"
#include "ui/screens/UIBase.h"

class TeamAbilityDeckInfoUI;
class TeamAbilityDeckRosterUI;

/// The team tab of the badge screen: the team and enchant badges of both rosters, and those that the selected roster
/// could wear.
class TeamAbilityDeckUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply();
  void RefreshEffect();
  /// Selects that roster, even if the user has not bought it.
  void OnClickRoster(int rosterNo);

  BadgeRequests requests;

 private:
  void OnRegistInfo(const TeamAbilityData& badge);

  Ref<TeamAbilityDeckRosterUI> ARosterUI, BRosterUI;
  Ref<TeamAbilityDeckInfoUI> infoUI;
  int selectRosterNo = Roster::defRosterNo;
};
