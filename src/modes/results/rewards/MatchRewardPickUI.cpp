#include "modes/results/rewards/MatchRewardPickUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/results/rewards/MatchRewardPickSlotUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchRewardPickUI", MatchRewardPickUI)

namespace {
constexpr float kTimeBeforePreview = 0.3f, kPreviewTime = 1, kTimeBeforePicking = 1;
}

void MatchRewardPickUI::Describe(Fields& f) { FIELDS(labelInfo, slotTemplate, slotRoots); }

void MatchRewardPickUI::Init() {
  if (!slotTemplate) slotTemplate = LoadTemplate("Match/MatchRewardPickSlot");
  for (const Ref<Object>& place : slotRoots) AddSlot(place);
  UIUtil::SetActive(labelInfo, false);
}

void MatchRewardPickUI::AddSlot(const Ref<Object>& place) {
  if (!place) return Log::Error("[REWARD] pick slot(GO) is null error!");
  auto slot = UIUtil::GetFromTemplate<MatchRewardPickSlotUI>(place, slotTemplate);
  if (!slot) return Log::Error("[REWARD] pick slot(UI) is null error!");
  slot->Init(Count(lstSlotUI), {this, &MatchRewardPickUI::OnPickSlot});
  slot->SetActive(true);
  lstSlotUI.push_back(slot);
}

bool MatchRewardPickUI::Apply(const ItemUnit& item, std::vector<ItemUnit> decoys, Callback<> onPick, bool isQuick) {
  CancelAllInvokes();
  isPicking = isPicked = false;
  pickItem = item;
  decoItems = std::move(decoys);
  onPicked = std::move(onPick);
  if (!pickItem.isValid() || decoItems.empty()) {
    Log::Error("[RewardPickUI] {0} error", pickItem.isValid() ? "decoItems" : "pickItem");
    return false;
  }
  UIUtil::SetActive(labelInfo, false);
  isQuick ? OnHideStep() : Invoke("OnOpenStep", kTimeBeforePreview, {this, &MatchRewardPickUI::OnOpenStep});
  return true;
}

void MatchRewardPickUI::OnOpenStep() {
  OpenItems(RandomSlot());
  for (int left = Count(lstSlotUI); left > 1; --left) std::swap(lstSlotUI[left - 1], lstSlotUI[Random::Int(0, left)]);
  Invoke("OnHideStep", kPreviewTime, {this, &MatchRewardPickUI::OnHideStep});
}

void MatchRewardPickUI::OnHideStep() {
  for (const auto& slot : lstSlotUI) slot->Hide();
  Invoke("OnPickStep", kTimeBeforePicking, {this, &MatchRewardPickUI::OnPickStep});
}

void MatchRewardPickUI::OnPickStep() {
  isPicking = true;
  UIUtil::SetActive(labelInfo, true);
}

void MatchRewardPickUI::OnPickAuto() {
  isPicking = true;
  OnPickSlot(RandomSlot());
}

void MatchRewardPickUI::OnPickSlot(int pickIndex) {
  if (!isPicking || isPicked) return;
  // If `OnPickAuto` has picked, `OnHideStep` or `OnOpenStep` may still be due, and would turn the picked card over
  // again.
  CancelAllInvokes();
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  isPicked = true;
  UIUtil::SetActive(labelInfo, false);
  OpenItems(pickIndex);
  onPicked();
}

void MatchRewardPickUI::OpenItems(int pickIndex) {
  for (int decoy = 0; const auto& slot : lstSlotUI) {
    bool isThePick = slot->slotIndex == pickIndex;
    ItemUnit item = isThePick ? pickItem : AtOrEmpty(decoItems, decoy++);
    item.isValid() ? slot->Open(item, isThePick && isPicked) : slot->Hide();
  }
}
