#pragma once

#include "match/actors/Player.h"

class AnimatorController;
class AttackAIManager;

namespace Match {
class Judge;
class Team;
}  // namespace Match

/// Puts people on the field, and knows who plays which role. In a simulated game nobody has a model.
class PlayerManager : public Tracked {
 public:
  using Player = Match::Player;
  using Role = E_PLAYER_POSITION;

  /// Unless `simulator`, queues `Load` and `LoadJudge` on the resource loader.
  void Initialize(bool simulator);
  /// Makes a hidden model for every player of both teams; false if the template or a controller is missing.
  bool Load();
  /// Dresses the starting players in advance; doing it later would delay the frame in which they appear.
  bool DressLineup(const Match::Team& team);
  void Destoy();
  /// Updates the fielders and the umpires.
  void UpdateFixedStep();
  void UpdateRunner();

  // Putting players on the field, from the teams' lineups.
  void CreatePitcher();
  /// Creates the catcher and the seven other fielders.
  void CreateDefender();
  void CreateBatter();
  /// Does nothing if the batting team has no player with this id.
  void CreateRunner(Role eRole, Match::MatchId id);
  /// Puts the batter with index `nOrder` on a base, if that is empty; only for tests and tools.
  void CreateRunnerTool(Role eType, int nOrder);
  /// Puts a player on the field without registering him for the role.
  void CreateCharater_Force(Player& player, Role pos);
  void ResetPosition(Player& player);

  // Who plays which role.
  /// Finds a fielder, the batter or a runner; asks the runner manager for the runners.
  Ref<Player> GetPlayer(Role role) const;
  Ref<Player> pitcher() const { return slot(Role::ePP_P); }
  Ref<Player> batter() const { return slot(Role::ePP_BATTER); }
  /// The fielders from the first baseman to the right fielder.
  std::span<const Ref<Player>> GetDefenderPlayerList() const { return Slots(Role::ePP_1B, Role::ePP_RF); }
  /// Gives the role to a player; null leaves the role free.
  void RegistPlayer(Role eRole, const Ref<Player>& player);
  /// Takes the batter or a runner off the field.
  void DestoyPlayer(Role role);
  void ClearRunner();
  bool IsEmptyRunner() const { return GetRunnerCount() == 0; }
  int GetRunnerCount() const;
  /// How many runners are neither out nor home; the batter does not count.
  int GetAliveRunnerCount() const;
  /// How many runners are out, including the batter.
  int GetOutRunnerCount() const;
  Ref<Player> GetNextBasePlayer(int nextBase) const;

  // The play.
  void OnPitcherThrow();
  void HitBall();
  /// Sends the runners who have been told to steal. `bHold` is true if the pitcher is throwing to a base.
  void ActiveSteal(bool bHold);
  bool IsEnableTurnEnd() const;

  // Bat and ball.
  /// Works out where the bat meets the ball, and what becomes of it. `indicatorPos` is the aim in the plane of the
  /// plate.
  void DecideSwing(Vec2 indicatorPos);
  void DecideBunt();
  bool CheckHitByPitch();
  /// True if the batted ball is foul. With -1 its whole path decides, with 0 the place of its first impact, with 1 that
  /// of its second, and so on.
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

  // These only change what is shown, not the play.
  void SetAtkSituation(Role role, int nType, int nDetailType, bool bPlay);
  void SetDefSituation(Role role, int nType, int nDetailType);
  /// Hides the parts of the catcher that would stand in the camera's way.
  void ExceptActiveParts(Role role);
  /// The glow of a full set of equipment, on the batter and the pitcher: `true, true, false` starts it and
  /// `false, true, true` ends it.
  void ActiveSetItemEffect(bool bActive, bool bPlay, bool bEnd);

  /// Shows a player of the team at bat on the field, dressed as a runner, to celebrate. With `isAtBat` he is the
  /// batter, who is there already and stays as he is. False if he has no model.
  bool CallOntoField(Player& player, bool isAtBat = false);

  // The end of the match.
  /// Whom the team at bat celebrates when its last run wins the game: the batter if he brought it in with a hit or a
  /// home run, else the runner who scored it.
  struct Finish {
    Ref<Player> hero;
    bool isHit = false, isHomerun = false;
  };
  /// Stores how the game was won, before the play is cleared away.
  void NoteFinish();
  void OnWalkOff_ATK() { Celebrate(finish); }
  /// Gathers the batting team round the hero: at first base after a hit, else at home plate.
  void Celebrate(const Finish& run);
  void OnWalkOff_ATK_HOMERUN();
  void OnWalkOff_DEF_WIN();
  void OnWalkOff_DEF_DRAW();

  /// Created by `Initialize`.
  Ptr<AttackAIManager> runnerMgr;

  /// How many home runs have been staged at the fence for each team's outfielders in this match: within their reach
  /// (`Try`), just above their leap (`Fail`), and so high that they only watch (`Giveup`).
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

  /// The player's model, which is created on first use.
  Ref<Object> GetPlayerObject(const Player& player);
  /// Keeps a person's feet from sliding over the ground when his body is moved, and lets him step aside for others.
  static void GiveFooting(Object& model);
  static Ref<Object> GetPlayerParents(Role role, bool bHome);
  bool SetAnimator(Object& go, Role role, bool bLeft);
  bool _CreatePlayer(Player& player, Role role);
  bool PlaceRunner(Player& player, Role role);

  // The umpires, whom this class places and updates together with the players.
  /// Creates the umpires from two models: one for the plate, one for the bases.
  void CreateJudge(const Ref<Object>& atPlate, const Ref<Object>& atBase);
  void UpdateJudges();
  void TellPlateUmpireOfBatter(bool isLeftHand);
  void TellPlateUmpireOfHit();

  void HideDefense();

  /// The players by role, up to the runner on third.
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
