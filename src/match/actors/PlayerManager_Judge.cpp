#include "app/assets/AssetLoader.h"
#include "app/assets/ResourcePathConfig.h"
#include "match/actors/AIHeadLookAt.h"
#include "match/actors/Judge.h"
#include "match/actors/PlayerAnimatorParameterManager.h"
#include "match/actors/PlayerManager.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/core/DataManager.h"
#include "match/core/GameInfo.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"

using namespace Match;
using enum E_PLAYER_POSITION;

namespace {

Ref<Object> LoadUmpire(std::string_view path) {
  std::string quality = ResourceCacheManager::GetOptionEndofWord();
  quality.pop_back();  // Removes the slash at the end.
  return AssetLoader::LoadAsset<Object>(Format("{0}{1}", path, quality));
}

/// Lets infielders cheer an out that ends the play.
void CheerTheOut(const PlayerManager& players) {
  // Values of `WaitToRestType`.
  constexpr int kSignalOuts = 4, kHitGlove = 5;
  if (!players.IsEnableTurnEnd()) return;
  int outs = Instance::gameMgr->gameInfo.outCount;
  for (auto role : {ePP_1B, ePP_2B, ePP_3B, ePP_SS}) {
    Ref<Player> fielder = players.GetPlayer(role);
    if (!fielder || !fielder->parameter) continue;
    bool signals = (ToInt(role) + outs) % 2 == 0;
    fielder->parameter->SetParameterINT(E_DEF_ANIMATOR_PARAM::WaitToRestType, signals ? kSignalOuts : kHitGlove);
  }
}

}  // namespace

bool PlayerManager::LoadJudge() {
  Ref<Object> atPlate = LoadUmpire(ResourcePathConfig::g_JudgeAModelPath),
              atBase = LoadUmpire(ResourcePathConfig::g_JudgeBModelPath);
  if (!atPlate || !atBase) return false;
  PlayModuleType module = Instance::dataMgr->moduleType;
  if (module != PlayModuleType::HomerunDerby && module != PlayModuleType::HomerunMode) CreateJudge(atPlate, atBase);
  return true;
}

void PlayerManager::CreateJudge(const Ref<Object>& atPlate, const Ref<Object>& atBase) {
  for (int slot = 0; Role role : kUmpireRoles) {
    Ref<Object> model = Instantiate(role == ePP_JUDGE_H ? atPlate : atBase, GetPlayerParents(role, false));
    GiveFooting(*model);
    SetAnimator(*model, role, false);
    (m_PlayerJudge[slot++] = MakePtr<Judge>())->Initialize(role, model);
  }
}

Ptr<Judge> PlayerManager::FindJudgeOnBase(int nBase) const {
  return GetJudge(AtOrEmpty(std::array{ePP_JUDGE_H, ePP_JUDGE_1B, ePP_JUDGE_2B, ePP_JUDGE_3B, ePP_JUDGE_H}, nBase));
}

void PlayerManager::JudgeRunnerOut(bool bOut, int nBase, bool isCompete) {
  if (Instance::gameMgr->gameInfo.hitResult == HitResult::StrikeOut) return;
  if (Ptr<Judge> umpire = FindJudgeOnBase(nBase)) umpire->SetOut(bOut, isCompete);
  if (bOut) CheerTheOut(*this);
}

void PlayerManager::SetJudgementWait(int nBase) {
  Ptr<Judge> umpire = FindJudgeOnBase(nBase);
  if (!umpire) umpire = GetJudge(ePP_JUDGE_H);
  if (umpire) umpire->parameter->SetParameterBOOL(E_PARAMETER_JUDGE::bThrow, true);
}

void PlayerManager::SetJudgementLookat(bool bEnable) {
  for (Role role : {ePP_JUDGE_1B, ePP_JUDGE_2B, ePP_JUDGE_3B}) {
    Ptr<Judge> umpire = GetJudge(role);
    if (!umpire) continue;
    if (umpire->HeadLookComponent) umpire->HeadLookComponent->SetEnabled(bEnable);
    if (!bEnable) umpire->SetDefaultPosition();
  }
}

void PlayerManager::UpdateJudges() {
  for (const Ptr<Judge>& umpire : m_PlayerJudge) {
    if (umpire) umpire->UpdateFixedStep();
  }
}

void PlayerManager::TellPlateUmpireOfBatter(bool isLeftHand) {
  if (Ptr<Judge> umpire = GetJudge(ePP_JUDGE_H))
    umpire->parameter->SetParameterBOOL(E_PARAMETER_JUDGE::bLeft, isLeftHand);
}

void PlayerManager::TellPlateUmpireOfHit() {
  if (Ptr<Judge> umpire = GetJudge(ePP_JUDGE_H)) umpire->parameter->SetParameterTRIGGER(E_PARAMETER_JUDGE::tHit);
}
