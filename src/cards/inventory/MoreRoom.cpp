/*
 * Opens a question with OK and Cancel for a full inventory; both offers share one callback and
 * differ only in their text.
 */
#include "cards/inventory/MoreRoom.h"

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

void OfferMoreCardRoom() { Offer(StringId{981025}); }

void OfferMoreStaffRoom() {
  // The limit comes from the constants table, so the text follows a change there.
  Offer(
      Manage::Utility::GetStringFormat(981065, GameCommonTBL::GetData(GameCommonData::TEAMMANAGE_INVENTORY_STAFF_MAX)));
}
