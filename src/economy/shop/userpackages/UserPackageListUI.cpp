/*
 * Runs the choice of a package's contents. `lstPackageItem` holds what can be chosen, `lstSelItem`
 * what has been chosen, and `selItem` the item tapped last. Tapping, selecting and unselecting
 * change this state and then call `Refresh`, which redraws cells, texts and buttons from it.
 * `OnClickBuy` sends the choice to the server, and `OpenNext` passes the same list on to the box
 * that sells it.
 */
#include "economy/shop/userpackages/UserPackageListUI.h"

#include "app/sound/AppSound.h"
#include "cards/utility/ItemUtility.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/userpackages/PackageListItem.h"
#include "economy/shop/userpackages/UserPackageListInfoBox.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("Shop/UserPackageListUI", UserPackageListUI)

using UserPackage::UserPackageItem;

void UserPackageListUI::Open(const UserPackage::UserPackageSetInfo& packData) {
  if (auto box = MainUI::ActiveUI<UserPackageListUI>(UI::UserPackageListUI, "Shop/UserPackageListUI"))
    box->Apply(packData);
}

void UserPackageListUI::OpenNext() {
  // The user can close this popup before the server answers; the sale then doesn't go on.
  if (!MainUI::IsActiveUI(UI::UserPackageListUI)) return;
  auto box = MainUI::GetUI<UserPackageListUI>(UI::UserPackageListUI);
  UserPackageListInfoBox::Open(box->lstSelItem, box->userPackageData);
}

void UserPackageListUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_ItemInfo, label_ItemDesc, btn_Select, btn_unSelect, btn_selectItem, scroll_Package, grid_Package,
         selectObj);
  METHOD(OnClickSelect);
  METHOD(OnClickunSelect);
  METHOD(OnClickBuy);
}

void UserPackageListUI::Init() {
  grid_Package->onFill = {this, [this](Object& row, int, int index) {
                            auto cell = row.Get<PackageListItem>();
                            cell->Apply(At(lstPackageItem, index));
                            // Both marks compare item IDs, so two rows with the same ID show the
                            // same count and are highlighted together.
                            cell->Mark(ChosenOf(cell->item.nItemID), cell->item.nItemID == selItem.nItemID);
                            cell->onClickItem = {this, &UserPackageListUI::OnClickItem};
                          }};
  // The chosen cells share the grid's handler: tapping one makes it the current item, which can
  // then be unselected.
  for (const auto& cell : selectObj) cell->onClickItem = {this, &UserPackageListUI::OnClickItem};
}

void UserPackageListUI::Apply(const UserPackage::UserPackageSetInfo& packData) {
  userPackageData = packData;
  selItem = {};
  lstSelItem.clear();
  lstPackageItem.assign(packData.ItemList.begin(), packData.ItemList.end());
  // Empty places have ID 0. They must go before the count is set, so that a grid index is also an
  // index into `lstPackageItem`.
  std::erase_if(lstPackageItem, [](const UserPackageItem& item) { return item.nItemID == 0; });
  grid_Package->SetCount(Count(lstPackageItem));
  scroll_Package->ResetPosition();
  Refresh();
}

int UserPackageListUI::ChosenOf(int itemID) const {
  // With the IDs 7, 7 and 9 chosen, this gives 2 for 7 and 0 for 8.
  return int(std::ranges::count(lstSelItem, itemID, &UserPackageItem::nItemID));
}

void UserPackageListUI::Refresh() {
  constexpr StringId kNothingSelected{902025}, kPickOne{902009};
  grid_Package->Refill();
  for (int i = 0; i < Count(selectObj); ++i) {
    UIUtil::SetActive(selectObj[i], HasIndex(lstSelItem, i));
    if (HasIndex(lstSelItem, i)) selectObj[i]->Apply(lstSelItem[i]);
  }
  // This is null if nothing has been tapped or the table has no such item; both cases show the
  // prompts and disable selecting and unselecting.
  const ItemTBLData* item = selItem.nItemID != 0 ? ItemTBL::GetData(selItem.nItemID) : nullptr;
  UIUtil::SetLabel(label_ItemInfo,
                   item ? Text(Manage::Utility::GetItemName(selItem.nItemID, selItem.nItemCount, {.isLineBreak = true}))
                        : Text(kNothingSelected));
  UIUtil::SetLabel(label_ItemDesc, item ? item->itemDesc : kPickOne);
  // The number of cells decides how many items must be chosen. With five cells, four choices still
  // allow selecting but not buying; the fifth turns that round.
  bool isFull = Count(lstSelItem) == Count(selectObj);
  btn_Select->SetEnabled(item && !isFull);
  btn_unSelect->SetEnabled(item && ChosenOf(selItem.nItemID) > 0);
  btn_selectItem->SetEnabled(isFull);
}

void UserPackageListUI::OnClickItem(const UserPackageItem& item) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  selItem = item;
  Refresh();
}

void UserPackageListUI::OnClickSelect() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // `Refresh` enables the button only with a tapped item and a free cell, and this line relies on
  // that. Duplicates are allowed.
  lstSelItem.push_back(selItem);
  Refresh();
}

void UserPackageListUI::OnClickunSelect() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  auto last = std::ranges::find(lstSelItem.rbegin(), lstSelItem.rend(), selItem.nItemID, &UserPackageItem::nItemID);
  // The `base()` of a reverse iterator lies one place after its element, so the iterator is
  // advanced first. With 7, 9, 7 chosen and 7 tapped, the last 7 goes and 7, 9 remain.
  if (last != lstSelItem.rend()) lstSelItem.erase(std::next(last).base());
  Refresh();
}

void UserPackageListUI::OnClickBuy() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The popup stays open here, because `OpenNext` needs it active to read the choice.
  Net::GProtocol::OnSend_R_SHOP_USER_PACKAGE_CHOICE_UPDATE(userPackageData.nPackageUID, userPackageData.nShopUID,
                                                           lstSelItem);
}

void UserPackageListUI::OnClose() {
  PopupUI::OnClose();
  Net::GProtocol::OnSend_R_SHOP_USER_PACKAGE_LIST();
}
