#pragma once

#include "match/actors/Player.h"

class AnimatorController;
class AttackAIManager;

namespace Match {
class Judge;
class Team;
}  // namespace Match

/// Puts people on the field, and knows who plays which role. A simulated game uses only its slots and `runnerMgr`.
class PlayerManager : public Tracked {
 public:
  using Player = Match::Player;
  using Role = E_PLAYER_POSITION;

  /// Unless `simulator`, queues `Load` and `LoadJudge` on the resource loader.
  void Initialize(bool simulator);
  /// Makes a hidden model for every player of both teams; false without the template or a controller.
  bool Load();
  /// Dresses the starters, which would hold up the frame in which they appear.
  bool DressLineup(const Match::Team& team);
  void Destoy();
  /// The fielders and the umpires.
  void UpdateFixedStep();
  void UpdateRunner();

  // Placing, from the teams' lineups.
  void CreatePitcher();
  /// The catcher and the seven others.
  void CreateDefender();
  void CreateBatter();
  /// Nothing happens for an id that the batting side does not have.
  void CreateRunner(Role eRole, Match::MatchId id);
  /// For tool scenes: the batter of that slot, onto an empty base.
  void CreateRunnerTool(Role eType, int nOrder);
  /// Without taking the role's slot.
  void CreateCharater_Force(Player& player, Role pos);
  void ResetPosition(Player& player);

  // Who plays which role.
  /// Fielders, batter and runners; it asks the runner manager for the runners.
  Ref<Player> GetPlayer(Role role) const;
  Ref<Player> pitcher() const { return slot(Role::ePP_P); }
  Ref<Player> batter() const { return slot(Role::ePP_BATTER); }
  /// First base to right field.
  std::span<const Ref<Player>> GetDefenderPlayerList() const { return Slots(Role::ePP_1B, Role::ePP_RF); }
  /// An empty player empties the slot.
  void RegistPlayer(Role eRole, const Ref<Player>& player);
  /// Takes the batter or a runner off the field.
  void DestoyPlayer(Role role);
  void ClearRunner();
  bool IsEmptyRunner() const { return GetRunnerCount() == 0; }
  int GetRunnerCount() const;
  /// Neither out nor home; without the batter.
  int GetAliveRunnerCount() const;
  /// With the batter.
  int GetOutRunnerCount() const;
  Ref<Player> GetNextBasePlayer(int nextBase) const;

  // The play.
  void OnPitcherThrow();
  void HitBall();
  /// Sends the runners who have been told to steal; `bHold`: the pitcher is throwing to a base.
  void ActiveSteal(bool bHold);
  bool IsEnableTurnEnd() const;

  // Bat and ball.
  /// Where the bat meets the ball, and what becomes of it. `indicatorPos` is the aim in the plane of the plate.
  void DecideSwing(Vec2 indicatorPos);
  void DecideBunt();
  bool CheckHitByPitch();
  /// -1 judges the whole flight.
  bool CheckFoulBall(int checkBoundIdx);
  void SetHitReport();
  void Pre_Calculate_Defense(bool bBuntDefense);

  // The umpires.
  bool LoadJudge();
  Ptr<Match::Judge> GetJudge(Role role) const {
    return AtOrEmpty(m_PlayerJudge, ToInt(role) - ToInt(Role::ePP_JUDGE_H));
  }
  Ptr<Match::Judge> FindJudgeOnBase(int nBase) const;
  void JudgeRunnerOut(bool bOut, int nBase, bool isCompete);
  void SetJudgementWait(int nBase);
  void SetJudgementLookat(bool bEnable);

  // For the eye.
  void SetAtkSituation(Role role, int nType, int nDetailType, bool bPlay);
  void SetDefSituation(Role role, int nType, int nDetailType);
  /// Hides what of the catcher would stand in the camera's way.
  void ExceptActiveParts(Role role);
  /// The glow of a full set of equipment, on the batter and the pitcher: `true, true, false` starts it and
  /// `false, true, true` ends it.
  void ActiveSetItemEffect(bool bActive, bool bPlay, bool bEnd);

  /// A team-mate of the batter comes out, dressed as a runner. False when he has no model.
  bool CallOntoField(Player& player, bool isAtBat = false);

  // The end of the match.
  /// Who has brought the last run in, and how.
  struct Finish {
    Ref<Player> hero;
    bool isHit = false, isHomerun = false;
  };
  /// Remembers it, before the play is cleared away.
  void NoteFinish();
  void OnWalkOff_ATK() { Celebrate(finish); }
  /// The batting side gathers round the hero: at first base after a hit, else at home.
  void Celebrate(const Finish& run);
  void OnWalkOff_ATK_HOMERUN();
  void OnWalkOff_DEF_WIN();
  void OnWalkOff_DEF_DRAW();

  /// From `Initialize` on.
  Ptr<AttackAIManager> runnerMgr;

  /// How often each team's outfielders were shown robbing, missing and giving up a home run in this match.
  struct FencePlayCounts {
    int HomeHomerunFenceTryCount = 0, HomeHomerunFenceFailCount = 0, HomeHomerunFenceGiveupCount = 0;
    int AwayHomerunFenceTryCount = 0, AwayHomerunFenceFailCount = 0, AwayHomerunFenceGiveupCount = 0;
  };

 private:
  Ref<Player> slot(Role role) const { return AtOrEmpty(slots, role); }
  std::span<const Ref<Player>> Slots(Role first, Role last) const {
    return {&slots[ToInt(first)], &slots[ToInt(last)] + 1};
  }
  std::span<const Ref<Player>> runners() const { return Slots(Role::ePP_RUNNER_1B, Role::ePP_RUNNER_3B); }

  /// His model, made when it is first asked for.
  Ref<Object> GetPlayerObject(const Player& player);
  /// A person keeps his feet where they stand, and leaves others room.
  static void GiveFooting(Object& model);
  static Ref<Object> GetPlayerParents(Role role, bool bHome);
  bool SetAnimator(Object& go, Role role, bool bLeft);
  bool _CreatePlayer(Player& player, Role role);
  bool PlaceRunner(Player& player, Role role);

  // What this class does to the umpires while it places and updates the players.
  /// From their two models.
  void CreateJudge(const Ref<Object>& atPlate, const Ref<Object>& atBase);
  void UpdateJudges();
  void TellPlateUmpireOfBatter(bool isLeftHand);
  void TellPlateUmpireOfHit();

  void HideDefense();

  /// By role, up to the runner on third.
  std::array<Ref<Player>, ToInt(Role::ePP_RUNNER_3B) + 1> slots;
  std::array<Ptr<Match::Judge>, Match::kUmpireRoles.size()> m_PlayerJudge;
  FencePlayCounts fencePlays;
  Finish finish;
  /// The scene owns the models.
  Map<const Player*, Ref<Object>> models;

  Ref<Object> m_LoadPlayerTemplate;
  Ptr<const AnimatorController> m_LoadAnimatorAttackerR, m_LoadAnimatorAttackerL;
  Ptr<const AnimatorController> m_LoadAnimatorDefender, m_LoadAnimatorDefenderL;
  Ptr<const AnimatorController> m_LoadAnimatorJudge, m_LoadAnimatorJudgeCH;
};
