#include "social/mail/inventory/InventoryListItem.h"

#include "app/sound/AppSound.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemData.h"

TEMPLATE("MailBox/InventoryListItem", InventoryListItem)

void InventoryListItem::Describe(Fields& f) {
  FIELDS(itemUI, select);
  METHOD(OnClick);
}

void InventoryListItem::Apply(Ptr<ItemData> newData, Callback<const Ptr<ItemData>&> action) {
  data = std::move(newData);
  ClickAciton = std::move(action);
  itemUI->Apply({data->nItemID, data->nStackCount}, true);
}

void InventoryListItem::CheckSelect(const Ptr<ItemData>& selected) { UIUtil::SetActive(select, data == selected); }

void InventoryListItem::OnClick() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  ClickAciton(data);
}
