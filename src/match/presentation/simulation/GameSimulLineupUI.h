#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class MatchStartLineupItem;
class ProgressBar;
class SimulTeamHeader;
namespace Match {
class Team;
}

/// One team's batting order and pitcher; the current batter or pitcher stands out.
class SimulLineupColumn : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Refresh(const Match::Team& team, bool bAttack);

 private:
  Ref<SimulTeamHeader> header;
  std::vector<Ref<MatchStartLineupItem>> item_Batters;
  Ref<MatchStartLineupItem> item_Pitcher;
  Ref<ProgressBar> progress_Stamina;
  /// How far the row of the batter who is up slides out.
  float slide = 0;
};

/// Both lineups, while the user has switched them on.
class GameSimulLineupUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(awayTeam, homeTeam); }

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void OnDisable() override { isUpToDate = false; }

  Ref<SimulLineupColumn> awayTeam, homeTeam;
  bool isUpToDate = false;
};
