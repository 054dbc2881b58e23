/*
 * Shows the pieces that pass a filter, in sorted order, in a scrolling list. A choice in the
 * filter or sort box doesn't change the list by itself: it goes to the owner through onFilterType
 * or onSortType, and the owner calls Apply with the new values. Taps on a piece go to the owner
 * too, which sets isSelected and calls SetSelected to redraw the marks.
 */
#include "team/equipment/list/EquipPieceListUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "cards/equipment/EquipUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/equipment/list/EquipSelectEquipInfoItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipPieceListUI)

void EquipPieceListUI::Describe(Fields& f) {
  FIELDS(label_CurFilterName, label_CurSortName, uiScrollView, uiWrapContent, uiNullGroup, uiEquipFilterBox,
         uiEquipSortBox);
  METHOD(OnClickFilterBoxOpen);
  METHOD(OnClickSortBoxOpen);
  METHOD(OnClickMoveShop);
}

void EquipPieceListUI::Init() {
  uiWrapContent->onFill = {this, &EquipPieceListUI::FillCell};
  // Every filter box among the children is connected, although the button opens just
  // uiEquipFilterBox.
  for (const auto& box : object().GetAllInChildren<EquipManageEquipmentFilterBoxUI>()) {
    box->Init();
    box->onChoose = {this, [this](EquipFilterType type) { onFilterType(type); }};
  }
  uiEquipSortBox->Init();
  uiEquipSortBox->onChoose = {this, [this](EquipSortType type) { onSortType(type); }};
}

void EquipPieceListUI::Apply(EquipManager::Pieces pieces, EquipFilterType filter, EquipSortType sort) {
  // Filter and sort are kept so that their boxes can open with the current option highlighted.
  filter_ = filter;
  sort_ = sort;
  // Filtering comes first, so that just the remaining pieces are sorted. SetCount comes last
  // because FillCell takes its pieces from customDatas.
  customDatas = Those(pieces, [&](const auto& piece) { return Equip::Utility::IsFilter(filter, *piece); });
  Equip::Utility::SortPieces(customDatas, sort);
  UIUtil::SetLabel(label_CurFilterName, Equip::Utility::GetOptionName(filter));
  UIUtil::SetLabel(label_CurSortName, Equip::Utility::GetOptionName(sort));
  UIUtil::SetActive(uiNullGroup, customDatas.empty());
  uiScrollView->ResetPosition();
  uiWrapContent->SetCount(Count(customDatas));
}

// Fills the cells again without a new filter, sort or scroll position, so the list stays where the
// user left it.
void EquipPieceListUI::SetSelected() { uiWrapContent->Refill(); }

void EquipPieceListUI::OnCloseBox() {
  uiEquipFilterBox->Close();
  uiEquipSortBox->Close();
}

void EquipPieceListUI::FillCell(Object& cell, int /*place*/, int index) {
  auto item = cell.Get<EquipSelectEquipInfoItemUI>();
  const Ptr<EquipBase>& piece = At(customDatas, index);
  item->Apply(piece);
  // An owner that sets no isSelected gets a list without marks; the first test keeps the empty
  // function from being called.
  item->SetSelected(isSelected && isSelected(piece));
  item->onSelectEquip = {this, [this](const Ptr<EquipBase>& chosen) { onSelectEquip(chosen); }};
}

void EquipPieceListUI::OnClickFilterBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiEquipFilterBox->Apply(filter_);
}

void EquipPieceListUI::OnClickSortBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiEquipSortBox->Apply(sort_);
}

void EquipPieceListUI::OnClickMoveShop() { ShopPopUp::Open(GoodsCategory::Item, ItemPage::Extras); }
