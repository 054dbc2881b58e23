/*
 * Runs the opening of a pack as a timed sequence that derived screens fill with cards. TearOpen
 * starts the wrapper's clip, then Reveal readies the slots and starts the routine TurnUp, which
 * fills the slots face down, waits and turns them up in order. Until it ends, isRevealing_ keeps
 * the screen from closing by default.
 */
#include "economy/packs/CardRevealUI.h"

#include "app/assets/AssetLoader.h"
#include "app/sound/AppSound.h"
#include "cards/utility/ItemUtility.h"
#include "economy/packs/DraftSlotUI.h"
#include "economy/packs/Openings.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

void CardRevealUI::Describe(Fields& f) {
  FIELDS(slots, eff_Scene, eff_Card_Add, Promise, foil, strip);
  METHOD(OnAniEvent_Start2);
  METHOD(OnClick_Close);
}

void CardRevealUI::TearOpen(int packItemID, bool isPromising) {
  std::string icon = Manage::Utility::GetItemIconName(packItemID);
  auto wrapper = [](std::string_view name) { return AssetLoader::LoadAsset<Texture>("Texture/Pack", name); };
  // Replaced before either texture is set, so that the foil and its strip come from the same pack.
  if (!wrapper(icon)) icon = "pack_gold";
  UIUtil::SetTexture(foil, wrapper(icon));
  UIUtil::SetTexture(strip, wrapper(icon + "_top"));
  UIUtil::SetActive(Promise, isPromising);
  AppSound::PlayUISound(UIEffectSound::Card_Draft_Start1);
  eff_Scene->Play("Eff_Scene_A");
}

void CardRevealUI::Reveal(int count, std::string_view clip) {
  for (int index = 0; const auto& slot : slots) {
    // With a count of 3, slots 0 to 2 are shown and the rest hidden; hidden ones are cleared too.
    slot->SetActive(index++ < count);
    slot->Clear();
  }
  eff_Card_Add->Play(clip);
  // If the server sends the cards again while they are being turned up, start over with the first one.
  StopRevealing();
  // Set after StopRevealing, which resets it, and before the routine starts.
  isRevealing_ = true;
  Start(TurnUp(count));
}

void CardRevealUI::StopRevealing() {
  StopAllRoutines();
  isRevealing_ = false;
}

Routine CardRevealUI::TurnUp(int count) {
  constexpr double kSceneTime = 1.5, kDelay = 0.3;
  // A point in time, not a duration, so loading counts towards the wait: if it takes 0.4 of the
  // 1.5 seconds, 1.1 remain. TearOpen must therefore come before Reveal, or the short delay is
  // chosen.
  double start = Time::real + (eff_Scene->IsPlaying("Eff_Scene_A") ? kSceneTime : kDelay);
  // The cards' pictures are large, so each is loaded in a frame of its own, while the pack still shakes.
  for (int index = 0; index < count; ++index) {
    FillSlot(*slots[index], index);
    co_await NextFrame{};
  }
  co_await RealSeconds{start - Time::real};
  for (int index = 0; index < count; ++index) {
    if (float suspense = slots[index]->TurnUp()) co_await RealSeconds{suspense};
    OnTurnedUp(*slots[index]);
    co_await RealSeconds{kDelay};
  }
  // Cleared first, so that OnRevealed already finds the screen closable.
  isRevealing_ = false;
  OnRevealed();
}

void CardRevealUI::OnAniEvent_Start2() { AppSound::PlayUISound(UIEffectSound::Card_Draft_Start2); }

bool CardRevealUI::Shuts() {
  OnClick_Close();
  // True even if OnClick_Close refused because cards are still being turned up.
  return true;
}

void CardRevealUI::OnClick_Close() {
  if (!IsClosable()) return;
  AppSound::PlayUISound(UIEffectSound::Cancel);
  SetActive(false);
  Openings::ShowNext();
}
