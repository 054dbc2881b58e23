// The scenes of the batting side: the batter's entrance, walks, the home-run trot, ceremonies.

#include "match/actors/PlayerManager.h"
#include "match/actors/states/AttackerState.h"
#include "match/camera/GameCamera.h"
#include "match/core/GameInfo.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/running/AttackAIManager.h"

namespace {

using namespace Match;
using enum E_PARAMETER_ATTACKER;
using Instance::gameMgr;

constexpr std::string_view kTrot = "ATTACKER.SITUATION.B_HR";

int OneOf(int first, int second) { return Utility::CheckRandomPer100(50) ? first : second; }

/// 0, 1 or 2 at random, each about equally often.
int DrawThird() {
  int draw = Random::Int(0, 100);
  return draw <= 33 ? 0 : draw <= 66 ? 1 : 2;
}

/// When this scene ends, it clears the animation parameters by which it was chosen.
class SituationState : public AttackerState {
 public:
  using AttackerState::AttackerState;

  void OnStateMachineExit(Animator&, int) override {
    if (isInMatch()) gameMgr->playerMgr.SetAtkSituation(m_Player->playerRole, 0, 0, false);
  }
};

struct PlayerBatterStateAdmission : SituationState {
  PlayerBatterStateAdmission() : SituationState("ATTACKER.SITUATION.B_ADMISSION") {}

  void OnStateEnter(Animator&, const StateInfo&) override {
    ShadowUpdateChecker();
    if (!isInMatch()) return;
    ShowSlidingDust(false);
    ShowDust(false);
  }
};

/// The batter is given first base: he leaves his bat behind and jogs there.
class AwardedBase : public SituationState {
 public:
  /// The batter sets out when the state `first` ends.
  AwardedBase(std::string_view path, std::string_view first) : SituationState(path), dropsBat(Named({first})) {}

  void OnStateExit(Animator&, const StateInfo& state) override {
    if (!ai() || !dropsBat.Has(state)) return;
    HideBats();
    ai()->SetLinearMoveAny(m_Player->GetPosition(), Utility::GetBasePos(BaseType::Base_1));
  }
  void OnStateMove(Animator& animator, const StateInfo& state) override {
    if (!m_Player || dropsBat.Has(state)) MovePlayer(animator);
  }

 private:
  const States dropsBat;
};

struct PlayerBatterStateBB : AwardedBase {
  PlayerBatterStateBB() : AwardedBase("ATTACKER.SITUATION.B_BB", "BB_1") {}
};

struct PlayerBatterStateHBP : AwardedBase {
  PlayerBatterStateHBP() : AwardedBase("ATTACKER.SITUATION.B_HBP", "HBP_1") {}
};

struct PlayerBatterStateSO : SituationState {
  PlayerBatterStateSO() : SituationState("ATTACKER.SITUATION.B_SO") {}
};

struct PlayerBatterStateWorkOff : SituationState {
  PlayerBatterStateWorkOff() : SituationState("ATTACKER.SITUATION.B_WORKOFF") {}
};

/// The whole home-run trot, with the data that its legs share. A leg leads from one base to the next.
struct PlayerBatterStateHR : AttackerState {
  PlayerBatterStateHR() : AttackerState(kTrot) {}

  void Configure(const Settings& settings) override {
    useCoach = settings.contains("useCoach") && settings.at("useCoach") != 0;
  }

  bool useCoach = false;
  /// True if this home run puts the batter's team ahead.
  bool isTurnAround = false;
};

/// One leg of the trot. When it begins, it puts the players in place and chooses a clip.
class TrotLeg : public AttackerState {
 public:
  using AttackerState::AttackerState;

  void OnStateMachineEnter(Animator&, int) override {
    auto* trot = isInMatch() ? dynamic_cast<PlayerBatterStateHR*>(m_Player->FindStateMachine(kTrot)) : nullptr;
    if (trot) parameter().SetParameterINT(nSituationDetailType, Stage(*trot));
  }

 protected:
  /// Puts the players in place, and returns the number of the clip.
  virtual int Stage(PlayerBatterStateHR& trot) = 0;

  static int runnerCount() { return gameMgr->playerMgr.runnerMgr->runnerCount(); }
  void RoundBase(int base, CameraType camera) {
    PlaceOnBase(*m_Player, base);
    gameMgr->gameCamera.ActiveCamera(camera);
  }
};

struct PlayerBatterStateHR1B : TrotLeg {
  PlayerBatterStateHR1B() : TrotLeg("ATTACKER.SITUATION.B_HR.1B") {}

  int Stage(PlayerBatterStateHR& trot) override {
    const GameInfo& info = gameMgr->gameInfo;
    int deficit = (info.awayScore() - info.homeScore()) * (m_Player->isHomeTeam ? 1 : -1);
    trot.isTurnAround = deficit >= 0 && deficit <= runnerCount();
    RoundBase(1, CameraType::HomeRun_base1);
    return OneOf(1, 2);
  }
};

struct PlayerBatterStateHR2B : TrotLeg {
  PlayerBatterStateHR2B() : TrotLeg("ATTACKER.SITUATION.B_HR.2B") {}

  int Stage(PlayerBatterStateHR&) override {
    RoundBase(2, CameraType::HomeRun_base2);
    return OneOf(1, 2);
  }
};

struct PlayerBatterStateHR3B : TrotLeg {
  enum Clip { kNormal = 1, kWithCoach1, kWithCoach2, kTurnAround };

  PlayerBatterStateHR3B() : TrotLeg("ATTACKER.SITUATION.B_HR.3B") {}

  int Stage(PlayerBatterStateHR& trot) override {
    RoundBase(3, CameraType::HomeRun_base3);
    if (trot.useCoach) return OneOf(kWithCoach1, kWithCoach2);
    return trot.isTurnAround ? OneOf(kNormal, kTurnAround) : kNormal;
  }
};

/// The animation states of the teammates who greet the batter of a home run. Greeting 1 is the first in the list.
constexpr std::string_view kGreeters = "ATTACKER.SITUATION.R_HR";
constexpr std::array kGreetings{"HB_NEXT_BATTER", "HB_RUNNER_1",   "HB_RUNNER_2",
                                "HB_ONLOOKER_1",  "HB_ONLOOKER_2", "HB_ONLOOKER_3"};

/// The last leg, to home plate, where the runners who have scored wait for the batter.
struct PlayerBatterStateHRHB : TrotLeg {
  enum Clip { kSolo1 = 1, kSolo2, kSolo3, kTurnAround1, kTurnAround2, kWithNext, kWithRunner1, kWithRunner2 };
  enum Greeting { kNextBatter = 1, kRunner1, kRunner2, kOnlooker1 };

  PlayerBatterStateHRHB() : TrotLeg("ATTACKER.SITUATION.B_HR.HB") {}

  int Stage(PlayerBatterStateHR& trot) override {
    using enum IngameDirectionType;
    team.clear();
    m_Player->SetPosition(Utility::GetBasePos(kHomeBase));
    gameMgr->PlayDirection(
        AtOrEmpty(std::array{HomeRun_Score1, HomeRun_Score2, HomeRun_Score3, HomeRun_Score4}, runnerCount()));
    if (runnerCount() == 0) return trot.isTurnAround ? OneOf(kTurnAround1, kTurnAround2) : OneOf(kSolo1, kSolo3);
    int draw = DrawThird();
    if (draw == 0) {
      int clip = MeetNextBatter();
      GreetWithRunners(kOnlooker1);
      return clip;
    }
    GreetWithRunners(draw == 1 ? kRunner1 : kRunner2);
    return draw == 1 ? kWithRunner1 : kWithRunner2;
  }

  int MeetNextBatter() {
    const Team& side = *gameMgr->attackTeam;
    Ptr<Player> next = At(side.batters, (side.curBattingOrder + 1) % kBattingOrderLength);
    // The next batter waits in the dugout, where he may still have the role of a fielder.
    if (next && !gameMgr->playerMgr.CallOntoField(*next)) return kSolo1;
    Greet(next.get(), kNextBatter);
    return kWithNext;
  }

  /// Gathers at home plate the runners who have scored. The last of them gives the batter this greeting, and the others
  /// look on.
  void GreetWithRunners(int greeting) {
    for (E_PLAYER_POSITION role : kRunnerRoles) {
      Ref<Player> runner = gameMgr->playerMgr.GetPlayer(role);
      if (!runner) continue;
      Greet(runner, greeting);
      greeting = std::max<int>(greeting + 1, kOnlooker1);
    }
  }

  void Greet(const Ref<Player>& mate, int greeting) {
    if (!mate || !mate->parameter) return;
    team.push_back(mate);
    PlaceOnBase(*mate, kHomeBase);
    mate->SetActive(true);
    mate->parameter->SetParameterINT(nSituationType, E_BATTER_SITUATION::R_HR);
    mate->parameter->SetParameterINT(nSituationDetailType, greeting);
    mate->parameter->SetParameterTRIGGER(tSituation, TriggerGroup::Runner);
    // The trigger only works in the next frame, but the camera already shows this one.
    mate->PlayAnimationState(Format("{0}.{1}", kGreeters, At(kGreetings, greeting - 1)));
  }

  void OnStateMachineExit(Animator&, int) override {
    if (!isInMatch()) return;
    for (const Ref<Player>& mate : team) {
      if (mate) mate->SetActive(false);
    }
    gameMgr->playerMgr.SetAtkSituation(m_Player->playerRole, 0, 0, false);
  }

  /// The teammates who greet the batter.
  std::vector<Ref<Player>> team;
};

/// A teammate greets the batter of a home run.
struct PlayerRunnerStateHR : AttackerState {
  PlayerRunnerStateHR() : AttackerState(kGreeters) {}

  void OnStateEnter(Animator&, const StateInfo&) override {
    ShadowUpdateChecker();
    if (m_Player) PlaceOnBase(*m_Player, kHomeBase);
  }
};

/// A runner celebrates his stolen base.
struct PlayerRunnerStateSteal : AttackerState {
  PlayerRunnerStateSteal() : AttackerState("ATTACKER.SITUATION.R_STEAL") {}

  void OnStateMachineEnter(Animator&, int) override {
    if (!m_Player) return;
    if (m_Player->runState == E_RUN_STATE::OnBase2B) StandOn(BaseType::Base_2, BaseType::Base_H);
    if (m_Player->runState == E_RUN_STATE::OnBase3B) StandOn(BaseType::Base_3, BaseType::Base_1);
    parameter().SetParameterINT(nSituationDetailType, AtOrEmpty(std::array{2, 3, 1}, DrawThird()));
  }

  void StandOn(BaseType base, BaseType facing) {
    m_Player->LookAt(Utility::GetBasePos(facing));
    m_Player->SetPosition(Utility::GetBasePos(base));
  }
};

/// A scene at the end of a game that the batting side has won.
class Ceremony : public SituationState {
 public:
  using SituationState::SituationState;

  void OnStateEnter(Animator&, const StateInfo&) override {}
  void OnStateUpdate(Animator& animator, const StateInfo&) override {
    if (!m_Player) return;
    MoveModel(animator);
    m_Player->UpdateShadow();
  }

 protected:
  void GatherAtHome() {
    if (isInMatch()) gameMgr->playerMgr.Celebrate({.hero = m_Player, .isHomerun = true});
  }
};

struct PlayerBatterStateWalkOff_HIT : Ceremony {
  PlayerBatterStateWalkOff_HIT() : Ceremony("ATTACKER.SITUATION.WALKOFF_HIT") {}

  void OnStateExit(Animator&, const StateInfo& state) override {
    if (hero.Has(state)) GatherAtHome();
  }

  const States hero = Named({"R_good_bye_hit_ceremony"});
};

struct PlayerBatterStateWalkOff_RUN : Ceremony {
  PlayerBatterStateWalkOff_RUN() : Ceremony("ATTACKER.SITUATION.WALKOFF_RUN") {}
};

struct PlayerBatterStateWalkOff_HOMERUN : Ceremony {
  PlayerBatterStateWalkOff_HOMERUN() : Ceremony("ATTACKER.SITUATION.WALKOFF_HOMERUN") {}

  void OnStateEnter(Animator&, const StateInfo& state) override {
    if (!isInMatch()) return;
    if (first.Has(state)) RoundBase(1, CameraType::HomeRun_base1, nullptr);
    if (second.Has(state)) RoundBase(2, CameraType::HomeRun_base2, nullptr);
    if (third.Has(state)) RoundBase(3, CameraType::GameEnd_Good_Bye_homerun_Runer, m_Player->playerBody);
  }
  void OnStateExit(Animator&, const StateInfo& state) override {
    if (third.Has(state)) GatherAtHome();
  }

  void RoundBase(int base, CameraType camera, const Ref<Object>& target) {
    PlaceOnBase(*m_Player, base);
    gameMgr->gameCamera.ActiveCamera(camera, false, target);
  }

  const States first = Named({"BASE_1"}), second = Named({"BASE_2"}), third = Named({"BASE_3"});
};

}  // namespace

STATE_BEHAVIOUR(PlayerBatterStateAdmission)
STATE_BEHAVIOUR(PlayerBatterStateBB)
STATE_BEHAVIOUR(PlayerBatterStateHBP)
STATE_BEHAVIOUR(PlayerBatterStateSO)
STATE_BEHAVIOUR(PlayerBatterStateWorkOff)
STATE_BEHAVIOUR(PlayerBatterStateHR)
STATE_BEHAVIOUR(PlayerBatterStateHR1B)
STATE_BEHAVIOUR(PlayerBatterStateHR2B)
STATE_BEHAVIOUR(PlayerBatterStateHR3B)
STATE_BEHAVIOUR(PlayerBatterStateHRHB)
STATE_BEHAVIOUR(PlayerRunnerStateHR)
STATE_BEHAVIOUR(PlayerRunnerStateSteal)
STATE_BEHAVIOUR(PlayerBatterStateWalkOff_HIT)
STATE_BEHAVIOUR(PlayerBatterStateWalkOff_RUN)
STATE_BEHAVIOUR(PlayerBatterStateWalkOff_HOMERUN)
