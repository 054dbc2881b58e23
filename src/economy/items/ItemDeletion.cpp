#include "economy/items/ItemDeletion.h"

#include "app/text/TextUtility.h"
#include "economy/items/ItemMessages.h"
#include "economy/items/ItemResults.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

void TakeItemDeletion(PacketRead& in, const std::function<void()>& refresh, bool isOnlyName) {
  constexpr StringId kNotDeleted{981022}, kWhy{981029}, kGone{981019};
  Net::ItemUseInfo deleted;
  Net::Result result = Net::GProtocol::OnRecv_A_ITEM_DELETE(in, deleted);
  if (!result.isOK()) return Net::RefuseInBox(result, {{Net::kAnyOther, kWhy}}, kNotDeleted);
  UserBase::Inst().InitPrevExchange();
  const ItemTBLData* item = ItemTBL::Find(deleted.useItemID);
  if (item)
    Log::LogSystem::OnSend_ItemDelete_Log(item->itemEffectCategory, std::to_string(item->uID), deleted.useCount);
  refresh();
  if (!item) return;
  std::string message = Format("{0} {1}", item->GetItemName(), Manage::Utility::GetString(kGone));
  MessageItemBoxExUI::OpenDialog(deleted.useItemID, deleted.useCount, isOnlyName, {.msg = message});
}
