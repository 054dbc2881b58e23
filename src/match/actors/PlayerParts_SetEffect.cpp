/*
 * Plays the glow on worn parts that belong to equipment sets. `RegEquipSetPartsList` gathers these
 * parts, and the methods that start, end or switch off the glow go through that list alone, so it
 * has to be rebuilt when the outfits change. Computer matches switch the glow off instead.
 */
#include <ranges>

#include "engine/draw/Material.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/ui/ClipPlayer.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"

namespace {

constexpr auto kGlow = ResourceCacheManager::kSetAnim, kFade = ResourceCacheManager::kSetAnimEnd;

// Both clips are required, so callers may play either one without a further check.
Ref<ClipPlayer> ClipsOf(const Ref<Object>& part) {
  Ref<ClipPlayer> clips = part ? part->Get<ClipPlayer>() : nullptr;
  return clips && clips->HasClip(kGlow) && clips->HasClip(kFade) ? clips : nullptr;
}

}  // namespace

// Copies the records. A part worn in two outfits, or named in two sets, is entered once for each.
void PlayerParts::RegEquipSetPartsList() {
  equipSetPartsList.clear();
  for (const auto& [setID, members] : setList) {
    for (int partsID : members) {
      for (const auto& record : listParts | std::views::join) {
        if (record.nPartsUID == partsID) equipSetPartsList.push_back(record);
      }
    }
  }
}

// If several sets hold the part, the first one counts; 0 means none.
int PlayerParts::GetSetID(int partID) const {
  for (const auto& [setID, members] : setList) {
    if (Contains(members, partID)) return setID;
  }
  return 0;
}

bool PlayerParts::isComputerMatch() const {
  return !isDisplayOnly() && Match::Instance::gameMgr && Match::Instance::gameMgr->isAIGame();
}

// `alwaysActive` is tested first, so it works even without a game manager. Otherwise the glow is
// limited to the five states listed.
bool PlayerParts::IsEnableSetItemEffect() const {
  if (alwaysActive) return true;
  if (isDisplayOnly() || isComputerMatch() || !Match::Instance::gameMgr) return false;
  using enum Match::StateType;
  return Contains(std::array{None, PitcherAdmission, BatterAdmission, PlayerStatusView, ChangePlayer},
                  Match::Instance::gameMgr->GetGameState());
}

void PlayerParts::ActiveSetItemEffect(int partsID, bool bshow) {
  if (equipSetPartsList.empty()) return;
  if (isComputerMatch()) return SetOffEffectSetting();
  if (!playSetEffect || !IsEnableSetItemEffect()) return;
  for (const auto& [wornID, slot, part] : equipSetPartsList) {
    Ref<ClipPlayer> clips = ClipsOf(part);
    if (!clips || (partsID != -1 && partsID != wornID)) continue;
    // A visible part plays a clip. A hidden one is set to its resting look, so that it does not
    // come back with an old glow.
    if (part->activeSelf()) {
      if (alwaysActive) SetPartOffEffect(part, true);
      clips->Play(alwaysActive || bshow ? kGlow : kFade);
    } else if (!alwaysActive) {
      SetPartOffEffect(part, false);
    }
  }
}

// Unlike `ActiveSetItemEffect`, this asks neither `playSetEffect` nor the state of the game.
void PlayerParts::ActiveSetItemEffectEnd(bool endPlay) {
  if (isComputerMatch()) return SetOffEffectSetting();
  for (const auto& record : equipSetPartsList) {
    Ref<ClipPlayer> clips = ClipsOf(record.goParts);
    if (!clips || !record.goParts->activeSelf()) continue;
    // This call starts the glow clip itself, so the fade must be played after it.
    SetPartOffEffect(record.goParts, true);
    clips->Play(endPlay && !alwaysActive ? kFade : kGlow);
  }
}

void PlayerParts::SetOffEffectSetting() {
  for (const auto& record : equipSetPartsList) {
    // Parts without both clips still have their materials reset below.
    if (Ref<ClipPlayer> clips = ClipsOf(record.goParts)) clips->Rewind(kGlow);
    SetPartOffEffect(record.goParts, false);
  }
}

// True sets the glowing values and starts the clip; false only writes the resting values. The
// renderer must sit on the object itself, as children are not searched; without one the clip is
// not started either.
void PlayerParts::SetPartOffEffect(Ref<Object> object, bool bActive) {
  Ref<MeshRenderer> render = object ? object->Get<MeshRenderer>() : nullptr;
  if (!render) return;
  for (const auto& material : render->materials) {
    if (material->name == ResourceCacheManager::kPlasma) {
      material->SetFloat("_Alpha", bActive ? .11f : 1);
      material->SetFloat("_Offset", 4);
    } else if (material->name == ResourceCacheManager::kEdge) {
      Color rim = material->GetColor("_RimColor");
      rim.a = bActive ? 1 : .001f;
      material->SetColor("_RimColor", rim);
      material->SetFloat("_RimPower", bActive ? 2.5f : 100);
    }
  }
  if (Ref<ClipPlayer> clips = ClipsOf(object); clips && bActive) clips->Play(kGlow);
}
