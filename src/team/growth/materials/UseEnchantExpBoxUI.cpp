#include "team/growth/materials/UseEnchantExpBoxUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "team/growth/materials/EnchantExpItem.h"
#include "team/growth/materials/RulePlayerExpTBL.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemData.h"

TEMPLATE("TeamManage/Upgrade/UseEnchantExpBoxUI", UseEnchantExpBoxUI)

using Manage::Utility::GetStringFormat;

Ref<UseEnchantExpBoxUI> UseEnchantExpBoxUI::Open(const MaterialChoice& choice, std::vector<Ptr<ItemData>> items,
                                                 SelectItems selectItems) {
  auto box = MainUI::ActiveUI<UseEnchantExpBoxUI>(UI::UseEnchantExpBoxUI, "TeamManage/Upgrade/UseEnchantExpBoxUI");
  if (!box) return {};
  box->choice_ = choice;
  box->selectItems = std::move(selectItems);
  box->ApplyItems(std::move(items));
  return box;
}

void UseEnchantExpBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(scroll, go_ItemPrefab, label_Total);
  METHOD(OnOk);
}

void UseEnchantExpBoxUI::ApplyItems(std::vector<Ptr<ItemData>> items) {
  std::ranges::stable_sort(items, {}, [](const auto& item) { return RulePlayerExpTBL::ExpOfItem(item->nItemID); });
  for (const auto& row : std::exchange(lstItems, {})) Destroy(row->object());
  for (const auto& item : items) {
    Ref<EnchantExpItem> row = lstItems.emplace_back(Instantiate(go_ItemPrefab, scroll->content()));
    row->changeUseCount = {this, &UseEnchantExpBoxUI::ChangeUseCount};
    row->Apply({item->nItemID, item->nStackCount});
  }
  scroll->ResetPosition();
  ShowCounts();
}

void UseEnchantExpBoxUI::ChangeUseCount(int itemID, int selectCount) {
  constexpr StringId kMostMaterials{925628}, kIsEnoughExp{925304};
  MaterialChoice::Refusal refusal = choice_.SetItemCount(itemID, selectCount);
  if (refusal == MaterialChoice::Refusal::NoPlace)
    MessageUI::Active(GetStringFormat(kMostMaterials, choice_.rules.maxCount));
  if (refusal == MaterialChoice::Refusal::Enough) MessageUI::Active(kIsEnoughExp);
  ShowCounts();
}

void UseEnchantExpBoxUI::ShowCounts() {
  constexpr StringId kAmount{925318};
  for (const auto& row : lstItems) row->SetSelectCount(choice_.GetSelectItemCount(row->itemUID()));
  MaterialChoice itemsOnly = choice_;
  itemsOnly.lstMatPlayers.clear();
  UIUtil::SetLabel(label_Total, GetStringFormat(kAmount, itemsOnly.totalPlayerExp()));
}

void UseEnchantExpBoxUI::OnOk() {
  PopupUI::OnOk();
  selectItems(choice_.lstSelectItems);
}
