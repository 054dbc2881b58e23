// The dust that runners kick up.

#include "app/assets/AssetLoader.h"
#include "app/frame/GameSetting.h"
#include "engine/scene/Object.h"
#include "match/actors/Player.h"
#include "match/running/AttackAIManager.h"
#include "match/running/PlayerAIAttack.h"
#include "match/running/Running.h"

namespace {

Ref<Object> LoadHidden(std::string_view path) {
  Ref<Object> effect = AssetLoader::LoadAssetWithInstantiate<Object>(path);
  if (effect) effect->SetActive(false);
  return effect;
}

void Attach(const Ref<Object>& effect, const Ref<Object>& bone) {
  if (!effect || !bone) return;
  effect->SetParent(bone);
  effect->localScale = Vec3(1);
  effect->localPosition = Vec3(0);
  effect->SetActive(false);
}

void Show(const Ref<Object>& effect, bool show) {
  if (effect) effect->SetActive(show);
}

}  // namespace

void AttackAIManager::CreateDust() {
  for (Dust& effects : dust) {
    effects = {LoadHidden("Effect/Eff_Dust_Run_R"), LoadHidden("Effect/Eff_Dust_Run_L"),
               LoadHidden("Effect/Eff_Sliding")};
  }
}

void AttackAIManager::Destroy() {
  for (Dust& effects : dust) {
    for (auto& effect : {effects.effRun_R, effects.effRun_L, effects.effSliding}) {
      if (effect) ::Destroy(effect);
    }
  }
}

bool AttackAIManager::hasDust() const {
  return !isSimulator && GameSetting::gQuality != GameSetting::GrapicQuality::Low;
}

void AttackAIManager::SetRunnerEffect(Match::Player& player) {
  auto slot = Running::SlotOf(player.playerRole);
  if (!slot || !hasDust() || !player.parts || !player.playerRootDummy) return;
  Attach(dust[*slot].effRun_L, player.playerRootDummy->Find("Bip001 L Toe0"));
  Attach(dust[*slot].effRun_R, player.playerRootDummy->Find("Bip001 R Toe0"));
  Attach(dust[*slot].effSliding, player.playerRootDummy);
}

void AttackAIManager::SetRunnerEffect() {
  for (auto& runner : m_PlayerRunner) {
    if (runner) SetRunnerEffect(*runner->m_Player);
  }
}

void AttackAIManager::SetActiveRunEffect(Role role, bool bActive, bool bSliding) {
  auto slot = Running::SlotOf(role);
  if (!slot || !hasDust()) return;
  if (bSliding) return Show(dust[*slot].effSliding, bActive);
  Show(dust[*slot].effRun_R, bActive);
  Show(dust[*slot].effRun_L, bActive);
}
