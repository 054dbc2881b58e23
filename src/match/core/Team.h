#pragma once

#include "match/actors/Player.h"
#include "match/core/ChangeData.h"
#include "match/core/DefenseFormationData.h"
#include "match/core/TeamInfo.h"

namespace Match {

/// One side on the field: it owns its players, keeps the batting order and makes the substitutions.
class Team : public Tracked {
 public:
  using Players = std::vector<Ref<Player>>;

  /// Logs the reason and gives false for a lineup that could not play a game.
  bool Initialize(Ptr<TeamInfo> info);
  /// Gives him the slots and the position that his card names.
  bool LocatePosition(const Ptr<Player>& player);
  /// Hides all its players.
  void ClearPlayer();

  bool isMyTeam() const { return bPlay; }
  /// The user steers this team.
  bool isControl() const { return controlType == ControlType::Player && bPlay; }
  /// The computer steers it, on this client.
  bool isAI() const;
  // The user's settings, for a team that he steers.
  bool catcherLead() const;
  bool autoDefThrow() const;
  bool autoBaseRun() const;

  /// Everybody, also who has lost his slot.
  const std::vector<Ptr<Player>>& players() const { return members; }
  Ref<Player> pitcher() const { return GetDefender(PlayerPosition::P); }
  Ref<Player> catcher() const { return GetDefender(PlayerPosition::C); }
  Ref<Player> GetDefender(PlayerPosition position) const { return AtOrEmpty(defender, position); }
  Ref<Player> curBatter() const { return At(batters, curBattingOrder).get(); }
  Ptr<StaffBase> manager() const { return teamInfo ? teamInfo->GetStaffManager() : nullptr; }
  Ptr<StaffBase> coach_Pitcher() const { return teamInfo ? teamInfo->GetStaffPitcherCoach() : nullptr; }
  Ptr<StaffBase> coach_Batter() const { return teamInfo ? teamInfo->GetStaffBatterCoach() : nullptr; }

  void IncBattingOrder() { SetBattingOrder(curBattingOrder + 1); }
  /// A slot outside the order means the first.
  void SetBattingOrder(int index) { curBattingOrder = index >= 0 && index < kBattingOrderLength ? index : 0; }
  /// Hides the batter, unless he has become a runner.
  void OnNextBatter();

  /// By the slot that his card began the game in.
  Ref<Player> FindBatterByIndex(int slotIndex) const;
  Ref<Player> FindBatter(MatchId id) const;
  Ref<Player> FindPitcher(MatchId id) const;
  Ref<Player> FindPlayer(MatchId id) const;

  /// A substitute replaces `out`; two players of the lineup exchange their positions. False when it is refused.
  bool ChangePlayer(MatchId out, MatchId in);
  Players GetChangeableSubPitchers() const;
  Players GetChangeableSubBatters() const;
  // These bring the changes to be announced first to the front.
  void ChangeListSortForAttack();
  void ChangeListSortForDefense();

  /// Lays a grid of five by five cells over the strike zone, which fills the middle nine.
  void RefreshPitchAnalysisZone();
  void IncPitchAnalysisData(Vec2 ballPos, PitchType pitchType);

  bool bPlay = false;
  int userCode = 0;
  Ptr<TeamInfo> teamInfo;
  ControlType controlType = ControlType::Player;
  // In a live match.
  MatchPlayerStatus matchPlayerState = MatchPlayerStatus::Init;
  int pauseCount = 0;
  /// The pitcher was changed in this half-inning.
  bool isPitcherChange = false;

  /// By `PlayerPosition`, the designated hitter too.
  std::array<Ref<Player>, kPositionCount> defender;
  /// By batting slot: the order, then the bench.
  std::array<Ptr<Player>, TeamInfo::batterCount> batters;
  /// By the pitching slot that each began the game in.
  std::array<Ptr<Player>, TeamInfo::pitcherCount> pitchers;
  int curBattingOrder = 0;

  /// The role of the player whose change is being announced.
  E_PLAYER_POSITION changePlayerRole = E_PLAYER_POSITION::ePP_NONE;
  std::vector<ChangeViewData> changeList;

  /// Row by row from the top left.
  std::array<Rect, 25> pitchAnalysisZone{};
  std::array<uint16_t, 25> pitchAnalysis{};
  std::array<uint16_t, kPitchSlotCount> pitchTypeAnalysis{};
  DefenseFormationData defenseForm;

 private:
  /// What the lineup lacks, or nothing.
  std::string FindGap() const;
  void SetDefender(PlayerPosition position, const Ptr<Player>& player);
  void Substitute(const Ptr<Player>& out, const Ptr<Player>& in);
  void RecordSubstitution(Player& out, Player& in) const;
  void ExchangePositions(const Ptr<Player>& out, const Ptr<Player>& in);

  std::vector<Ptr<Player>> members;
};

}  // namespace Match
