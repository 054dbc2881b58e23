#pragma once

#include "cards/rosters/TeamInfo.h"
#include "match/actors/Player.h"
#include "match/core/ChangeData.h"
#include "match/core/DefenseFormationData.h"

namespace Match {

/// One side in a match: it owns its players, keeps the batting order and makes the substitutions.
class Team : public Tracked {
 public:
  using Players = std::vector<Ref<Player>>;

  /// Returns false, and logs the reason, if the lineup cannot play a game.
  bool Initialize(Ptr<TeamInfo> info);
  /// Puts the player where his card places him: in the batting order or on the bench, among the pitchers, and at his
  /// position in the field.
  bool LocatePosition(const Ptr<Player>& player);
  /// Hides all its players.
  void ClearPlayer();

  bool isMyTeam() const { return bPlay; }
  /// True if the user controls this team.
  bool isControl() const { return controlType == ControlType::Player && bPlay; }
  /// True if the computer controls this team on this phone.
  bool isAI() const;
  // The user's settings; false for a team that the user does not control.
  bool catcherLead() const;
  bool autoDefThrow() const;
  bool autoBaseRun() const;

  /// All players of the team, including those who were replaced.
  const std::vector<Ptr<Player>>& players() const { return members; }
  Ref<Player> pitcher() const { return GetDefender(PlayerPosition::P); }
  Ref<Player> catcher() const { return GetDefender(PlayerPosition::C); }
  Ref<Player> GetDefender(PlayerPosition position) const { return AtOrEmpty(defender, position); }
  Ref<Player> curBatter() const { return At(batters, curBattingOrder).get(); }
  Ptr<StaffBase> manager() const { return teamInfo ? teamInfo->GetStaffManager() : nullptr; }
  Ptr<StaffBase> coach_Pitcher() const { return teamInfo ? teamInfo->GetStaffPitcherCoach() : nullptr; }
  Ptr<StaffBase> coach_Batter() const { return teamInfo ? teamInfo->GetStaffBatterCoach() : nullptr; }

  void IncBattingOrder() { SetBattingOrder(curBattingOrder + 1); }
  /// An index outside the batting order stands for its first slot.
  void SetBattingOrder(int index) { curBattingOrder = index >= 0 && index < kBattingOrderLength ? index : 0; }
  /// Hides the last batter, unless he has become a runner.
  void OnNextBatter();

  /// Finds the player whose card had this slot of `batters` when the match began; substitutions do not change it.
  Ref<Player> FindBatterByIndex(int slotIndex) const;
  Ref<Player> FindBatter(MatchId id) const;
  Ref<Player> FindPitcher(MatchId id) const;
  Ref<Player> FindPlayer(MatchId id) const;

  /// Brings in a substitute for `out`; if both are in the lineup, they exchange their positions. Returns false if the
  /// change is not allowed.
  bool ChangePlayer(MatchId out, MatchId in);
  Players GetChangeableSubPitchers() const;
  Players GetChangeableSubBatters() const;
  // These sort `changeList` into the order in which the changes are announced.
  void ChangeListSortForAttack();
  void ChangeListSortForDefense();

  /// Divides the strike zone and the space around it into five by five cells, of which the middle nine are the zone.
  void RefreshPitchAnalysisZone();
  void IncPitchAnalysisData(Vec2 ballPos, PitchType pitchType);

  bool bPlay = false;
  int userCode = 0;
  Ptr<TeamInfo> teamInfo;
  ControlType controlType = ControlType::Player;
  // Only for a match between two phones: the state of the team's user, and how many time-outs they have left.
  MatchPlayerStatus matchPlayerState = MatchPlayerStatus::Init;
  int pauseCount = 0;
  /// True if the pitcher was changed in this half-inning.
  bool isPitcherChange = false;

  /// The fielders and the designated hitter, by `PlayerPosition`.
  std::array<Ref<Player>, kPositionCount> defender;
  /// The batters by their slot: first the batting order, then the bench.
  std::array<Ptr<Player>, TeamInfo::batterCount> batters;
  /// The pitchers by the slot in which each began the game.
  std::array<Ptr<Player>, TeamInfo::pitcherCount> pitchers;
  int curBattingOrder = 0;

  /// The role of the player whose change is being announced.
  E_PLAYER_POSITION changePlayerRole = E_PLAYER_POSITION::ePP_NONE;
  std::vector<ChangeViewData> changeList;

  /// The cells of the analysis, row by row from the top left.
  std::array<Rect, 25> pitchAnalysisZone{};
  std::array<uint16_t, 25> pitchAnalysis{};
  std::array<uint16_t, kPitchSlotCount> pitchTypeAnalysis{};
  DefenseFormationData defenseForm;

 private:
  /// Says what the lineup lacks; empty if it is complete.
  std::string FindGap() const;
  void SetDefender(PlayerPosition position, const Ptr<Player>& player);
  void Substitute(const Ptr<Player>& out, const Ptr<Player>& in);
  void RecordSubstitution(Player& out, Player& in) const;
  void ExchangePositions(const Ptr<Player>& out, const Ptr<Player>& in);

  std::vector<Ptr<Player>> members;
};

}  // namespace Match
