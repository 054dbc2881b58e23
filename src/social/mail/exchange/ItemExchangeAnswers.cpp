// What the user sees after they have accepted an offer of the item exchange.

#include "economy/items/ItemResults.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "economy/items/exchange/ItemExchangeMessages.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "social/mail/exchange/ItemExchangeScene.h"
#include "social/mail/scene/MailBoxScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/RefreshUI.h"

SCENE_ANSWER(MailBoxScene, A_ITEM_EXCHANGE) {
  using enum Net::GProtocol::ItemExchangeRefusal;
  constexpr StringId kExchanged{981047};
  Net::ExchangeResultInfo info;
  Net::Result result = Net::GProtocol::OnRecv_A_ITEM_EXCHANGE(in, info);
  if (!result.isOK()) {
    return Net::RefuseInBox(result, {{TooFewMaterials, ItemExchangeData::kTooFewMaterials},
                                     {TooLittleGold, ItemExchangeData::kTooLittleGold},
                                     {LimitReached, ItemExchangeData::kLimitReached}});
  }
  MainTopUI::RefreshMyMoney();
  Manage::Utility::CheckNoticeMark_ItemExchange();
  scene->Find<ItemExchangeScene>(MailBoxSubScene::Type::Exchange)->Apply();
  MessageBoxUI::Open({.notiType = NotiType::Question, .msg = kExchanged});
}

ANSWER_ANYWHERE(A_ITEM_EXCHANGE_INFO) {
  Net::GProtocol::OnRecv_A_ITEM_EXCHANGE_INFO(in);
  RefreshUI::Action(RefreshType::ItemExchange);
  Manage::Utility::CheckNoticeMark_ItemExchange();
}
