#pragma once

#include "team/ability/screen/BadgeRequests.h"
#include "team/roster/Roster.h"
#include "ui/screens/UIBase.h"

class TeamAbilityDeckInfoUI;
class TeamAbilityDeckRosterUI;

/// The team tab: the team and enchant badges of the two rosters, and those that the one in front could wear.
class TeamAbilityDeckUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void Apply();
  void RefreshEffect();
  /// Brings that roster to the front, bought or not.
  void OnClickRoster(int rosterNo);

  BadgeRequests requests;

 private:
  void OnRegistInfo(const TeamAbilityData& badge);

  Ref<TeamAbilityDeckRosterUI> ARosterUI, BRosterUI;
  Ref<TeamAbilityDeckInfoUI> infoUI;
  int selectRosterNo = Roster::defRosterNo;
};
