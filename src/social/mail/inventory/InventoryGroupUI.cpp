#include "social/mail/inventory/InventoryGroupUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "cards/links/TeamManageSubSceneType.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "economy/packs/players/PackagePlayerListBoxUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/mail/inventory/InventoryListItem.h"
#include "social/mail/inventory/ItemUse.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemData.h"
#include "user/items/ItemTBL.h"

TEMPLATE("MailBox/InventoryGroupUI", InventoryGroupUI)

using namespace Manage::Utility;

void InventoryGroupUI::Describe(Fields& f) {
  FIELDS(label_Empty, SelectItemGroup, nullItemGroup, label_SelectItemTitle, label_SelectItemDesc, button_UseBtn,
         btn_PlayerList, itemUI, scroll, cells);
  METHOD(OnPackage);
  METHOD(OnPlayer);
  METHOD(OnItem);
  METHOD(OnMoneyPack);
  METHOD(OnUse);
  METHOD(OnDelete);
  METHOD(OnClick_PlayerList);
  METHOD(OnClick_MoveEquipManage);
}

void InventoryGroupUI::Init() {
  cells->onFill = {this, &InventoryGroupUI::Fill};
  itemUI->SetToolTip(&ItemToolTip::Inst());
  itemUI->SetViewer({.isOnlyValue = true, .isActiveBG = true});
}

void InventoryGroupUI::Refresh(ItemList dataList) {
  itemListDatas = std::move(dataList);
  UIUtil::SetActive(label_Empty, itemListDatas.empty());
  UIUtil::SetActive(SelectItemGroup, !itemListDatas.empty());
  UIUtil::SetActive(nullItemGroup, itemListDatas.empty());
  if (!Contains(itemListDatas, SelectedItemData)) {
    SelectedItemData = itemListDatas.empty() ? nullptr : itemListDatas.front();
    scroll->ResetPosition();
  }
  cells->SetCount(Count(itemListDatas));
  if (SelectedItemData) OnSelect(SelectedItemData);
}

void InventoryGroupUI::Fill(Object& cell, int /*place*/, int index) {
  auto item = cell.Get<InventoryListItem>();
  item->Apply(At(itemListDatas, index), {this, &InventoryGroupUI::OnSelect});
  item->CheckSelect(SelectedItemData);
}

void InventoryGroupUI::OnSelect(const Ptr<ItemData>& data) {
  SelectedItemData = data;
  for (int index = 0; index < Count(itemListDatas); ++index) {
    if (Ref<Object> cell = cells->RowOf(index)) cell->Get<InventoryListItem>()->CheckSelect(data);
  }
  const ItemTBLData* row = ItemTBL::Find(data->nItemID);
  UIUtil::SetLabel(label_SelectItemTitle, row ? row->GetItemName() : "");
  UIUtil::SetLabel(label_SelectItemDesc, row ? Text(row->itemDesc) : Text());
  itemUI->Apply({data->nItemID, data->nStackCount}, false);
  ItemUse::Way way = ItemUse::Of(ITEM_EFFECT_CATEGORY(data->nItemEffCategory)).way;
  UIUtil::SetButtonEnable(button_UseBtn, way != ItemUse::Way::None);
  UIUtil::SetActive(btn_PlayerList, PackagePlayerListBoxUI::HasList(data->nItemID));
}

void InventoryGroupUI::Filter(ITEM_FILTER_TYPE type) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  actions.type(type);
}

void InventoryGroupUI::OnUse() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (SelectedItemData) actions.use(SelectedItemData);
}

void InventoryGroupUI::OnDelete() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (SelectedItemData) actions.remove(SelectedItemData);
}

void InventoryGroupUI::OnClick_PlayerList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PackagePlayerListBoxUI::Open(SelectedItemData->nItemID);
}

void InventoryGroupUI::OnClick_MoveEquipManage() {
  AppScene::Load(SceneType::TeamManageScene, ToInt(TeamManageSubSceneType::EquipManage));
}
