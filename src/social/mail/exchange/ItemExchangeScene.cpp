#include "social/mail/exchange/ItemExchangeScene.h"

#include "economy/items/exchange/ItemExchangeMessages.h"
#include "social/mail/exchange/ItemExchangeUI.h"
#include "social/mail/scene/MailBoxScene.h"
#include "social/mail/scene/MailBoxSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

static constexpr std::string_view kItemExchangeRefresh = "ItemExchange";

void ItemExchangeScene::Enter() {
  constexpr StringId kItemExchange{981052};
  MailBoxSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kItemExchange);
  for (RefreshType type : {RefreshType::ItemExchange, RefreshType::Shop_Close})
    RefreshUI::Register(kItemExchangeRefresh, type, {this, &ItemExchangeScene::Apply});
  RefreshUI::Register(kItemExchangeRefresh, RefreshType::Attendance, [] { GProtocol::OnSend_R_ITEM_EXCHANGE_INFO(); });
  uiItemExchange = scene.sceneUI->Open<ItemExchangeUI>(sceneType);
  uiItemExchange->onFilterAction = {this, &ItemExchangeScene::OnFilterAction};
  uiItemExchange->onExchangeAction = [](const ItemExchangeData& offer, int count) {
    GProtocol::OnSend_R_ITEM_EXCHANGE(offer, count);
  };
  // The user may have come here because of a notice mark for an offer. If only the other list has an offer that they
  // can accept, choose that list.
  const ItemExchangeManager& offers = ItemExchangeManager::Inst();
  for (auto type : ValuesOf<ItemExchangeFilterType>()) {
    if (!offers.IsEnableExchangeItem(itemfilter) && offers.IsEnableExchangeItem(type)) itemfilter = type;
  }
  uiItemExchange->SetSelectItemType(itemfilter);
  Apply();
  GProtocol::OnSend_R_ITEM_EXCHANGE_INFO();
}

void ItemExchangeScene::Exit() {
  RefreshUI::Remove(kItemExchangeRefresh);
  UIUtil::SetActive(std::exchange(uiItemExchange, nullptr), false);
}

void ItemExchangeScene::Apply() {
  if (uiItemExchange) uiItemExchange->Apply(ItemExchangeManager::Inst().Get(itemfilter));
  scene.sceneUI->ShowItemCount();
}

void ItemExchangeScene::OnFilterAction(ItemExchangeFilterType type) {
  itemfilter = type;
  Apply();
}
