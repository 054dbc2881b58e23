#include "app/assets/AssetLoader.h"
#include "cards/PlayerBase.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "engine/anim/Animator.h"
#include "engine/anim/AnimatorController.h"
#include "engine/draw/Elbowroom.h"
#include "engine/draw/Footing.h"
#include "engine/draw/Reaching.h"
#include "engine/draw/SteadyMotion.h"
#include "engine/draw/Stroll.h"
#include "engine/scene/World.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/PlayerParts.h"
#include "match/camera/GameCamera.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/core/Utility.h"
#include "match/running/AttackAIManager.h"
#include "ui/screens/UIUtil.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

/// A flat shadow would sink into the mound, so the pitcher's is projected.
void ChooseShadow(const Player& player) {
  UIUtil::SetActive(player.playerShadowPJ, player.isPitcher());
  UIUtil::SetActive(player.playerShadow, !player.isPitcher());
}

/// Switches the glow of a player's equipment on or off. Returns false if the glow is to end, but isn't playing.
bool SwitchSetEffect(const Ref<Player>& player, bool bActive, bool bPlay, bool bEnd) {
  if (!player || !player->parts) return true;
  PlayerParts& parts = *player->parts;
  if (bEnd && !parts.alwaysActive && !parts.playSetEffect) return false;
  parts.playSetEffect = bActive;
  if (bPlay) parts.ActiveSetItemEffectEnd(bEnd);
  return true;
}

}  // namespace

bool PlayerManager::Load() {
  bool isComplete = true;
  auto load = [&](const std::string& name) {
    auto controller = AssetLoader::LoadAsset<AnimatorController>("Animator/PlayerCommon/" + name);
    isComplete = isComplete && controller;
    return controller;
  };
  m_LoadAnimatorAttackerR = load("Attack/Animator_Attacker_R2");
  m_LoadAnimatorAttackerL = load("Attack/Animator_Attacker_L2");
  m_LoadAnimatorDefender = load("Defence/Animator_DEF");
  m_LoadAnimatorDefenderL = load("Defence/Animator_DEF_L");
  m_LoadAnimatorJudge = load("Judge/Animator_Judge");
  m_LoadAnimatorJudgeCH = load("Judge/Animator_Judge_CH");
  m_LoadPlayerTemplate = AssetLoader::LoadAsset<Object>("Player/Common/PlayerCommon");
  if (!isComplete || !m_LoadPlayerTemplate) {
    Log::Error("[PLAYER] the players' model or one of their controllers is missing");
    return false;
  }

  GameManager& game = *Instance::gameMgr;
  for (const auto& team : {game.homeTeam, game.awayTeam}) {
    for (const auto& player : team->players()) GetPlayerObject(*player);
  }
  game.SetOnAnimatorEventFunction(AnimatorEventType::Throw, {this, [this](Player&) { OnPitcherThrow(); }});
  game.SetOnAnimatorEventFunction(AnimatorEventType::Hit, {this, [this](Player&) { HitBall(); }});
  return true;
}

bool PlayerManager::DressLineup(const Team& team) {
  using enum PlayModuleType;
  PlayModuleType module = Instance::dataMgr->moduleType;
  if (module == HomerunDerby || module == HomerunMode) return true;
  auto dress = [&](Player& player, Role role) {
    Ref<Object> model = GetPlayerObject(player);
    if (model && SetAnimator(*model, role, player.IsLeftHandAs(role))) player.DressAhead(model, role);
  };
  for (int slot = 0; slot < kBattingOrderLength; ++slot) {
    if (Ptr<Player> batter = AtOrEmpty(team.batters, slot)) dress(*batter, ePP_BATTER);
  }
  if (Ref<Player> pitcher = team.pitcher()) dress(*pitcher, ePP_P);
  return true;
}

Ref<Object> PlayerManager::GetPlayerParents(Role role, bool bHome) {
  if (role == ePP_NONE || role > ePP_COACH_3B) return nullptr;
  return World::Inst().FindShown(role >= ePP_COACH_1B  ? "[COACH]"
                                 : role >= ePP_JUDGE_H ? "[JUDGE]"
                                 : bHome               ? "[_HOME]"
                                                       : "[_AWAY]");
}

void PlayerManager::GiveFooting(Object& model) {
  model.Add<Elbowroom>()->body = model.Find("Bip001 Pelvis");
  Ref<Footing> footing = model.Add<Footing>();
  for (const char* side : {"L", "R"}) {
    auto bone = [&](const char* name) { return model.Find(Format("Bip001 {0} {1}", side, name)); };
    footing->AddLeg(bone("Thigh"), bone("Calf"), bone("Foot"), bone("Toe0"));
  }
}

Ref<Object> PlayerManager::GetPlayerObject(const Player& player) {
  Ref<Object>& model = models[&player];
  if (!model && m_LoadPlayerTemplate) {
    model = Instantiate(m_LoadPlayerTemplate, GetPlayerParents(ePP_BATTER, player.isHomeTeam));
    model->Add<SteadyMotion>()->longestStep = 0.35f;
    model->Add<Stroll>()->body = model->Find("Bip001 Pelvis");
    model->Add<Reaching>();
    GiveFooting(*model);
    model->SetActive(false);
  }
  return model;
}

bool PlayerManager::SetAnimator(Object& go, Role role, bool bLeft) {
  Ptr<const AnimatorController> controller;
  if (Contains(kFielderRoles, role)) {
    bool isMirrored = role == ePP_C && bLeft && slot(ePP_C) && slot(ePP_C)->isMyPlayer();
    controller = isMirrored ? m_LoadAnimatorDefenderL : m_LoadAnimatorDefender;
  } else if (Contains(kUmpireRoles, role)) {
    controller = role == ePP_JUDGE_H ? m_LoadAnimatorJudgeCH : m_LoadAnimatorJudge;
  } else if (role == ePP_BATTER || Contains(kRunnerRoles, role)) {
    controller = bLeft ? m_LoadAnimatorAttackerL : m_LoadAnimatorAttackerR;
  }
  if (controller) go.GetOrAdd<Animator>()->SetController(controller);
  return static_cast<bool>(controller);
}

bool PlayerManager::_CreatePlayer(Player& player, Role role) {
  Ref<Object> model = GetPlayerObject(player);
  if (!model || !SetAnimator(*model, role, player.IsLeftHandAs(role))) return false;
  model->name = NameOf(role);
  model->SetActive(true);
  player.Initialize(model, role);
  model->Get<Reaching>()->SetPalm(player.isDefender() ? player.playerGlove : nullptr);
  return true;
}

void PlayerManager::CreateCharater_Force(Player& player, Role pos) { _CreatePlayer(player, pos); }

void PlayerManager::CreatePitcher() {
  if (pitcher()) pitcher()->SetActive(false);
  RegistPlayer(ePP_P, Instance::gameMgr->defenseTeam->pitcher());
  if (pitcher() && _CreatePlayer(*pitcher(), ePP_P)) ChooseShadow(*pitcher());
}

void PlayerManager::CreateDefender() {
  const GameManager& game = *Instance::gameMgr;
  for (Role role : std::span(kFielderRoles).subspan(1)) {
    Ref<Player> fielder = game.defenseTeam->GetDefender(PlayerPosition{ToInt(role)});
    RegistPlayer(role, fielder);
    bool isPlaced = fielder && _CreatePlayer(*fielder, role);
    if (!isPlaced && role == ePP_C) return;
    if (role == ePP_C) fielder->PlayAnimationState(StatePath::kCatcherWait);
    if (isPlaced && !game.isHomerun()) ChooseShadow(*fielder);
  }
}

void PlayerManager::CreateBatter() {
  UIUtil::SetActive(World::Inst().FindShown(NameOf(ePP_BATTER)), false);
  Ref<Player> next = Instance::gameMgr->attackTeam->curBatter();
  RegistPlayer(ePP_BATTER, next);
  if (!next) return;
  if (!_CreatePlayer(*next, ePP_BATTER)) next->Initialize(ePP_BATTER, next->IsLeftHandAs(ePP_BATTER));
  if (next->parts) {
    PlayerPartsData record = next->GetPartsData();
    next->parts->CheckSwitchParts(next->isMyPlayer() ? &record : nullptr);
  }
  next->runState = E_RUN_STATE::OnBatterBox;
  ChooseShadow(*next);
  runnerMgr->SetRunnerPlayer(*next);
  TellPlateUmpireOfBatter(next->isLeftHand);
}

void PlayerManager::CreateRunner(Role eRole, MatchId id) {
  Ref<Player> runner = Instance::gameMgr->attackTeam->FindBatter(id);
  if (!runner || !Contains(kRunnerRoles, eRole)) return;
  runner->playerRole = eRole;
  if (PlaceRunner(*runner, eRole)) runner->Reset();
}

void PlayerManager::CreateRunnerTool(Role eType, int nOrder) {
  Ptr<Player> runner = AtOrEmpty(Instance::gameMgr->attackTeam->batters, nOrder);
  if (runner && Contains(kRunnerRoles, eType) && !slot(eType)) PlaceRunner(*runner, eType);
}

bool PlayerManager::PlaceRunner(Player& player, Role role) {
  RegistPlayer(role, player);
  if (!_CreatePlayer(player, role)) return false;
  player.parameter->SetParameterBOOL(E_PARAMETER_ATTACKER::bRunner, true);
  ChooseShadow(player);
  player.runState = E_RUN_STATE{ToInt(E_RUN_STATE::OnBase1B) + ToInt(role) - ToInt(ePP_RUNNER_1B)};
  runnerMgr->SetRunnerPlayer(player);
  player.PlayAnimationState(StatePath::kRunnerWait);
  return true;
}

void PlayerManager::ResetPosition(Player& player) {
  if (player.isDefender()) return player.LookAt(Vec3(0));
  if (!player.isBatter() && !player.isRunner()) return;
  player.ReturnTo(Utility::GetDefaultPosition(player.playerRole, player.isLeftHand));
  // The batter faces centre field, a runner the base that he came from.
  player.LookAt(player.isBatter() ? Vec3(0, 0, 100)
                                  : Utility::GetBasePos(ToInt(player.playerRole) - ToInt(ePP_RUNNER_1B)));
}

void PlayerManager::SetAtkSituation(Role role, int nType, int nDetailType, bool bPlay) {
  runnerMgr->SetSituation(role, nType, nDetailType, bPlay);
}

void PlayerManager::SetDefSituation(Role role, int nType, int nDetailType) {
  using enum E_PARAMETER_DEFENDER;
  Ref<Player> fielder = Contains(kFielderRoles, role) ? slot(role) : nullptr;
  if (!fielder || !fielder->parameter) return;
  if (role == ePP_P || role == ePP_C) fielder->parameter->SetParameterINT(nCommonType, nType);
  fielder->parameter->SetParameterINT(nCommonDetailType, nDetailType);
  fielder->parameter->SetParameterTRIGGER(role == ePP_P   ? tSituationP
                                          : role == ePP_C ? tSituationC
                                                          : tSituationD,
                                          TriggerGroup::Defender);
}

void PlayerManager::ExceptActiveParts(Role role) {
  Ref<Player> catcher = slot(ePP_C);
  if (role != ePP_C || !catcher || !catcher->parts) return;
  PlayerParts& parts = *catcher->parts;
  bool isSeen = Instance::gameMgr->gameCamera.isActiveCatcherArm();

  for (const auto& part : At(parts.listParts, PartsType::Catcher)) UIUtil::SetActive(part.goParts, isSeen);
  for (const auto& part : At(parts.listParts, PartsType::Common)) {
    UIUtil::SetActive(part.goParts, isSeen || part.eParts == PlayerEquipParts::spike);
  }
  if (isSeen) parts.ToggleDisplayGoggle();
  bool throwsLeft = Utility::IsLeftHand(true, catcher->playerBase->batterHand());
  if (catcher->isMyPlayer()) parts.ActiveParts(PartsType::Def, PlayerEquipParts::handL, isSeen && throwsLeft);
  parts.ActiveParts(PartsType::Def, PlayerEquipParts::handR, isSeen && !throwsLeft);
  for (const auto& pants : parts.pantsObject) UIUtil::SetActive(pants.goParts, isSeen);
}

void PlayerManager::ActiveSetItemEffect(bool bActive, bool bPlay, bool bEnd) {
  const GameManager& game = *Instance::gameMgr;
  if (SwitchSetEffect(game.attackTeam->curBatter(), bActive, bPlay, bEnd)) {
    SwitchSetEffect(game.defenseTeam->pitcher(), bActive, bPlay, bEnd);
  }
}
