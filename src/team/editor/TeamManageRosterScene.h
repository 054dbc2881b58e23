#pragma once

#include "cards/rosters/SetInfo.h"
#include "team/roster/DeckCheck.h"
#include "team/roster/LineupOptimizer.h"
#include "team/scene/TeamManageSubScene.h"

class TeamManageRosterSceneUI;

/// The editor of one roster. It only picks, checks and asks: the roster itself changes by the server's answers.
class TeamManageRosterScene : public TeamManageSubScene {
 public:
  using LineupType = TeamManage::LineupType;
  using StepType = TeamManage::StepType;

  TeamManageRosterScene(TeamManageScene& scene, Type type);

  void Enter() override;
  void Exit() override;
  /// Redraws everything, with no card picked.
  void Refresh() override;
  void Adjust() override;
  void ShowPicks();
  /// For the tutorial: shows that team and reserve in place of the user's, until the editor is left.
  void Demonstrate(Ptr<Roster> roster, std::vector<Ptr<PlayerBase>> reserve, LineupType view);
  /// The view to which the editor returns from a staff view: pitchers or batters.
  LineupType playerView() const { return setInfo.isPitcherCoach ? LineupType::Pitcher : LineupType::Batter; }

  Ref<TeamManageRosterSceneUI> rosterUI;
  TeamManage::SetInfo setInfo;

 private:
  using Proposal = LineupOptimizer::Proposal;

  void Bind(TeamManageRosterSceneUI& screen);
  void BindSteps(TeamManageRosterSceneUI& screen);
  void ApplyInventory();
  std::vector<Ptr<PlayerBase>> GetInventoryList() const;
  void ChangeStepState(StepType step);
  void SetFilterTypeByStepType();
  void OnChangeLineupType(LineupType type);
  void OnChange_DH(bool bDHo);

  // Picking players.
  void OnClickLineupCard(int uID);
  void OnClickInvenCard(int uID);
  void OnClickCardCancel(int uID);
  void OnClickPlayerDetail(int uID);

  // Exchanging players.
  void OnClickPlayerChange();
  void OnClickPositionChange();
  bool HoldsBothPicks();
  void ChangeLineupBatter();
  void ChangeWithInventory();
  void SendSwapInven();
  void Ask(Text title, StringId question, Callback<> onOk);
  /// Calls `send` at once if `broken` is empty, otherwise after the user has agreed to lose these badges.
  void AfterDeckCheck(const TeamManage::Utility::Badges& broken, Callback<> send, const Ptr<PlayerBase>& entering = {});

  // The automatic lineup.
  void OnClickAutoLineup();
  void OptimizePitchers();
  void OptimizeBatters();
  void SendOptimized(const Proposal& lineup, bool isBatters);

  // Staff.
  void OnClickSwap();
  void OnClickLineupEmptyStaff(Staff::Position position);
  void OnClickLineupStaff(int staffUID);
  void OnClickInvenStaff(int staffUID);
  void OnClickStaffCancel(int staffUID);
  void OnClickStaffChange();
  void OnClickStaffDetail(int uid);

  std::vector<Ptr<PlayerBase>> demoReserve;
};
