#include "engine/scene/Object.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerParts.h"
#include "match/camera/GameCamera.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/running/PlayerAIAttack.h"

using namespace Match;
using enum E_PLAYER_POSITION;
using Instance::gameMgr;

namespace {

// When the last run wins the game, the team at bat gathers on the field to celebrate. The places there are numbered:
// the hero has the first, and his team-mates have the others.
constexpr int kHeroPlace = 0, kLastPlace = 6;
constexpr int kWalkOffTrot = 20;
constexpr float kFirstBaseFacing = 45;

void StartScene(Player& player, E_BATTER_SITUATION situation, int detail) {
  if (!player.parameter) return;
  if (player.parts) player.parts->HideBats();
  player.parameter->SetParameterINT(E_PARAMETER_ATTACKER::nSituationType, situation);
  player.parameter->SetParameterINT(E_PARAMETER_ATTACKER::nSituationDetailType, detail);
  player.parameter->SetParameterTRIGGER(E_PARAMETER_ATTACKER::tSituation, TriggerGroup::Runner);
}

void JoinCeremony(Player& player, int place, bool atFirstBase) {
  if (player.parts) {
    // Dresses the player as a runner, whatever his role was.
    E_PLAYER_POSITION role = std::exchange(player.playerRole, ePP_RUNNER_1B);
    player.parts->ActivePlayerRoleParts();
    player.playerRole = role;
  }
  player.SetPosition(Utility::GetBasePos(atFirstBase ? BaseType::Base_1 : BaseType::Base_H), true);
  player.playerObject->SetAngles({0, atFirstBase ? kFirstBaseFacing : 0, 0});
  StartScene(player, atFirstBase ? E_BATTER_SITUATION::WALKOFF_HIT : E_BATTER_SITUATION::WALKOFF_RUN, place);
}

void StandOnMound(Player& player, int situation, bool isLeft, E_PARAMETER_DEFENDER trigger) {
  player.SetPosition(Utility::kMound);
  player.LookAt(Vec3(0));
  if (!player.parameter) return;
  player.parameter->SetParameterINT(E_PARAMETER_DEFENDER::nCommonType, situation);
  player.parameter->SetParameterINT(E_PARAMETER_DEFENDER::nCommonDetailType, isLeft);
  player.parameter->SetParameterTRIGGER(trigger);
}

}  // namespace

void PlayerManager::NoteFinish() {
  const GameInfo& info = gameMgr->gameInfo;
  bool isHomerun = info.hitResult == HitResult::Homerun;
  finish = {.isHit = info.isHit && !isHomerun, .isHomerun = isHomerun};
  if (info.isHit) {
    finish.hero = gameMgr->attackTeam->curBatter();
    return;
  }
  // After a walk or a steal the hero is the runner who has come home.
  for (const Ref<Player>& runner : runners()) {
    if (runner && runner->aiAttack() && runner->aiAttack()->play().isScore) finish.hero = runner;
  }
}

void PlayerManager::Celebrate(const Finish& run) {
  using enum CameraType;
  gameMgr->gameCamera.ActiveCamera(run.isHomerun ? GameEnd_Good_Bye_homerun_Ceremony
                                   : run.isHit   ? GameEnd_Good_Bye_Hit_Runer
                                                 : GameEnd_Good_Bye_Hit_Ceremony);
  HideDefense();

  bool isBattedIn = run.isHit || run.isHomerun;
  std::span<const Ref<Player>> absent;
  if (!isBattedIn) {
    // The runners stay on their bases and do not join in. The batter is hidden, because his teammates gather at home
    // plate.
    absent = Slots(ePP_BATTER, ePP_RUNNER_3B);
    if (batter()) batter()->SetActive(false);
  }
  if (run.hero && CallOntoField(*run.hero, isBattedIn)) JoinCeremony(*run.hero, kHeroPlace, run.isHit);
  int place = kHeroPlace + 1;
  for (const Ptr<Player>& member : gameMgr->attackTeam->batters) {
    Ref<Player> player = member.get();
    if (place > kLastPlace) return;
    if (!player || player == run.hero || Contains(absent, player)) continue;
    if (CallOntoField(*player)) JoinCeremony(*player, place++, run.isHit);
  }
}

void PlayerManager::HideDefense() {
  for (const Ref<Player>& fielder : gameMgr->defenseTeam->defender) {
    if (fielder) fielder->SetActive(false);
  }
  for (const Ptr<Judge>& umpire : m_PlayerJudge) {
    if (umpire && umpire->playerObject) umpire->playerObject->SetActive(false);
  }
}

bool PlayerManager::CallOntoField(Player& player, bool isAtBat) {
  if (!isAtBat || !player.parameter || !player.aiAttack()) CreateCharater_Force(player, ePP_RUNNER_1B);
  if (!player.playerObject || !player.aiAttack()) return false;
  player.aiAttack()->SetActionStatus(AttackStatus::wait);
  player.SetActive(true);
  return true;
}

void PlayerManager::OnWalkOff_ATK_HOMERUN() {
  if (Ref<Player> hero = gameMgr->attackTeam->curBatter())
    StartScene(*hero, E_BATTER_SITUATION::WALKOFF_HOMERUN, kWalkOffTrot);
}

void PlayerManager::OnWalkOff_DEF_WIN() {
  Ref<Player> pitcher = gameMgr->defenseTeam->pitcher(), catcher = gameMgr->defenseTeam->catcher();
  if (!pitcher || !catcher) return;
  bool isLeft = pitcher->isLeftHand;
  if (catcher->parts) catcher->parts->ActivePlayerRoleParts();
  StandOnMound(*pitcher, ToInt(E_PITCHER_SITUATION::WALKOFF_WIN), isLeft, E_PARAMETER_DEFENDER::tSituationP);
  StandOnMound(*catcher, ToInt(E_CATCHER_SITUATION::WALKOFF_WIN), isLeft, E_PARAMETER_DEFENDER::tSituationC);
  gameMgr->gameCamera.ActiveCamera(isLeft ? CameraType::GameEnd_Win_Normal_L : CameraType::GameEnd_Win_Normal_R, false,
                                   pitcher->playerObject);
}

void PlayerManager::OnWalkOff_DEF_DRAW() {
  Ref<Player> pitcher = gameMgr->defenseTeam->pitcher();
  if (!pitcher) return;
  StandOnMound(*pitcher, ToInt(E_PITCHER_SITUATION::WALKOFF_DRAW), pitcher->isLeftHand,
               E_PARAMETER_DEFENDER::tSituationP);
  gameMgr->gameCamera.ActiveCamera(pitcher->isLeftHand ? CameraType::GameEnd_Draw_L : CameraType::GameEnd_Draw_R);
}
