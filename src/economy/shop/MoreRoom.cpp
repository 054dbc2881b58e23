#include "economy/shop/MoreRoom.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "economy/shop/CallBackMsg.h"
#include "ui/boxes/MessageBoxUI.h"

static void Offer(const Text& message) {
  MessageBoxUI::Open({.msgType = MsgType::OkCancel,
                      .notiType = NotiType::Question,
                      .msg = message,
                      .onMsg = &Manage::App::CallBackMsg::OnExtendPlayerInven});
}

void OfferMoreCardRoom() {
  constexpr StringId kOfferPlayerRoom{981025};
  Offer(kOfferPlayerRoom);
}

void OfferMoreStaffRoom() {
  constexpr StringId kOfferStaffRoom{981065};
  Offer(Manage::Utility::GetStringFormat(kOfferStaffRoom,
                                         GameCommonTBL::GetData(GameCommonData::TEAMMANAGE_INVENTORY_STAFF_MAX)));
}
