/*
 * Keeps opposite parts of the enchant panel in step: the button for the attempt or the one for
 * experience, and the trainer's icon or the empty slot.
 */
#include "team/growth/enchant/EnchantInfoUI.h"

#include "cards/utility/ItemUtility.h"
#include "cards/widgets/CardUI.h"
#include "economy/events/EventDiscount.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/enchant/EnchantTables.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

COMPONENT(EnchantInfoUI)

void EnchantInfoUI::Describe(Fields& f) {
  FIELDS(targetCard, go_TargetEffect, go_MaxEffect, go_NoTrainer, go_Ready, texture_TrainerIcon, go_Event, btn_Enchant,
         btn_ExpExchange);
  METHOD(OnMaxEffectOff);
}

void EnchantInfoUI::Initialize(Callback<int> onClickTarget) {
  constexpr StringId kBonus{925609};
  targetCard->onClickUID = std::move(onClickTarget);
  // With a rate of 0 there is no bonus to announce, and the badge is hidden.
  go_Event->SetActive(Net::EVENT_INFO::enchantTrainerEvtRate > 0);
  go_Event->SetString(Net::EVENT_INFO::enchantTrainerEvtRate, kBonus);
}

// Both effects go off with the panel; otherwise they would still be on when it is shown again.
void EnchantInfoUI::OnDisable() {
  UIUtil::SetActive(go_TargetEffect, false);
  UIUtil::SetActive(go_MaxEffect, false);
}

void EnchantInfoUI::SetTargetPlayer(const Ptr<PlayerBase>& player, bool isFull) {
  targetCard->Apply(player);
  go_Ready->SetActive(isFull);
  UIUtil::SetActive(btn_Enchant, isFull);
  UIUtil::SetActive(btn_ExpExchange, !isFull);
}

void EnchantInfoUI::SelectTrainer(const EnchantTrainerData* data) {
  // A trainer whose item has no data is treated like null, and the slot looks empty. `data` may be
  // dereferenced below only if this holds.
  bool isShown = data && Manage::Utility::GetItemData(data->itemId);
  if (isShown) UIUtil::SetTexture(texture_TrainerIcon, Manage::Utility::GetItemIcon(data->itemId));
  UIUtil::SetActive(texture_TrainerIcon, isShown);
  go_NoTrainer->SetActive(!isShown);
}

void EnchantInfoUI::SetEnableExpBtn(bool isEnable) { btn_ExpExchange->SetEnabled(isEnable); }
