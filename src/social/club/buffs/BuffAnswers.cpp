// What the user sees of the answers about buffs while he is in the club.

#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "shell/global/GlobalProtocol.h"
#include "social/club/ClubMessages.h"
#include "social/club/ClubRefusals.h"
#include "social/club/buffs/BuffMessages.h"
#include "social/club/buffs/BuffPurchase.h"
#include "social/club/buffs/ClubBuffBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/scene/ClubScene.h"
#include "ui/boxes/MessageUI.h"

using namespace Net;

SCENE_ANSWER(ClubScene, A_CLUB_BUFF_INFO) {
  Result result = GProtocol::OnRecv_A_CLUB_BUFF_INFO(in);
  if (!result.isOK()) {
    ClubBuffBoxUI::Close();
    return Club::Refuse(result, {{1, StringId{970070}}});
  }
  ClubBuffBoxUI::Refresh();
  ClubInterface::RefreshMainScene();
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_BUFF_CHANGE_CONFIRM) {
  Result result = GProtocol::OnRecv_A_CLUB_BUFF_CHANGE_CONFIRM(in);
  if (!result.isOK()) {
    return Club::Refuse(result, {{1, StringId{970206}},
                                 {2, StringId{970200}},
                                 {3, StringId{970201}},
                                 {4, StringId{970202}},
                                 {5, StringId{970203}},
                                 {6, StringId{970204}},
                                 {7, StringId{970205}},
                                 {8, Club::kRankOutOfDate}});
  }
  MessageUI::Active(StringId{970207});
  ClubInterface::RefreshMainScene();
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::E_CLUB_BUFF_CHANGE) {
  GProtocol::OnRecv_E_CLUB_BUFF_CHANGE(in);
  ClubBuffBoxUI::Refresh();
  ClubInterface::RefreshMainScene();
}

// The shop that opens over any scene uses the same messages.

SCENE_ANSWER(ClubScene, A_SHOP_LIST) {
  if (ShopPopUp::Inst) return GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_SHOP_LIST, in);
  GProtocol::OnRecv_A_SHOP_LIST(in);
  ClubBuffBoxUI::Refresh();
}

SCENE_ANSWER(ClubScene, A_SHOP_BUY) {
  if (ShopPopUp::Inst) return GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_SHOP_BUY, in);
  GoodsBuyData data;
  bool isRefreshMoney = false;
  Result result = GProtocol::OnRecv_A_SHOP_BUY(in, data, isRefreshMoney);
  Club::ShowBuffPurchase(result);
  if (result.isOK()) ClubInterface::OnClubBuffList();
}
