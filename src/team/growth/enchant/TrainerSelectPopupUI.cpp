#include "team/growth/enchant/TrainerSelectPopupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/events/EventDiscount.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "team/growth/enchant/EnchantRates.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/enchant/TrainerItem.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"
#include "user/items/ItemManager.h"

TEMPLATE("TeamManage/Upgrade/TrainerSelectPopupUI", TrainerSelectPopupUI)

Ref<TrainerSelectPopupUI> TrainerSelectPopupUI::Open(uint8_t selectedTrainerGrade,
                                                     Callback<const EnchantTrainerData*> onClickOk) {
  auto popup =
      MainUI::ActiveUI<TrainerSelectPopupUI>(UI::TrainerSelectPopupUI, "TeamManage/Upgrade/TrainerSelectPopupUI");
  if (!popup) return {};
  popup->onClickOk = std::move(onClickOk);
  popup->grade_ = selectedTrainerGrade;
  popup->Apply();
  return popup;
}

void TrainerSelectPopupUI::Close() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  MainUI::InactiveUI(UI::TrainerSelectPopupUI);
}

void TrainerSelectPopupUI::Describe(Fields& f) {
  FIELDS(trainerSlotUI, go_Event, label_TrainerDesc);
  METHOD(OnClickOk);
  METHOD(OnClickCancel);
  METHOD(OnClick_MoveToShop);
}

void TrainerSelectPopupUI::Apply() {
  constexpr StringId kBonus{925609}, kSuccessRate{925678};
  int evtRate = Net::EVENT_INFO::enchantTrainerEvtRate;
  go_Event->SetActive(evtRate > 0);
  go_Event->SetString(evtRate, kBonus);
  for (uint8_t grade = 1; const Ref<TrainerItem>& slot : trainerSlotUI) {
    const EnchantTrainerData* row = ManageEnchantTrainerTBL::Find(grade);
    UIUtil::SetActive(slot, row);
    if (row) slot->Apply(*row, ItemManager::Inst().GetItemCount(row->itemId), grade == grade_);
    slot->onClick = {this, [this, grade] { OnClickTrainer(grade); }};
    ++grade;
  }
  const EnchantTrainerData* chosen = ManageEnchantTrainerTBL::Find(grade_);
  UIUtil::SetActive(label_TrainerDesc, chosen);
  if (!chosen) return;
  double bonus = EnchantRates::Percent(EnchantRates::Term(chosen->value, evtRate));
  UIUtil::SetLabel(label_TrainerDesc, Manage::Utility::GetStringFormat(kSuccessRate, Format("{0:n2}", bonus)));
}

void TrainerSelectPopupUI::OnClickTrainer(uint8_t grade) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  grade_ = grade == grade_ ? 0 : grade;
  Apply();
}

void TrainerSelectPopupUI::OnClickOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  onClickOk(ManageEnchantTrainerTBL::Find(grade_));
}

void TrainerSelectPopupUI::OnClick_MoveToShop() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  ShopPopUp::Open(GoodsCategory::Item);
}

bool TrainerSelectPopupUI::Shuts() {
  Close();
  return true;
}
