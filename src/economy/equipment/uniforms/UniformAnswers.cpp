/*
 * Handles the server's answers about wearing, taking off and deleting uniforms on the team page.
 * Each handler first lets the protocol code read the answer, then tells the user the outcome and
 * redraws the scene. Wearing and taking off share Tell for their messages.
 */
#include "app/text/TextUtility.h"
#include "economy/equipment/UniformUtility.h"
#include "economy/equipment/uniforms/UniformMessages.h"
#include "economy/items/ItemMessages.h"
#include "economy/items/ItemTBL.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "team/scene/TeamManageScene.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"
#include "user/results/ItemResults.h"

namespace GProtocol = Net::GProtocol;

// A refusal opens a box with the failure text for any error code; success shows only a brief
// message.
static void Tell(Net::Result result, StringId done, StringId failed) {
  constexpr StringId kUniform{929001};
  if (!result.isOK()) return Net::RefuseInBox(result, {{Net::kAnyOther, failed}}, kUniform);
  MessageUI::ActiveBriefly(done);
}

SCENE_ANSWER(TeamManageScene, A_EQUIP_UNIFORM) {
  constexpr StringId kWorn{925266}, kFailed{929041};
  Tell(GProtocol::OnRecv_A_EQUIP_UNIFORM(in), kWorn, kFailed);
  // Runs after a refusal as well, since Tell returns here either way.
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_UNEQUIP_UNIFORM) {
  constexpr StringId kTakenOff{925265}, kFailed{929061};
  Tell(GProtocol::OnRecv_A_UNEQUIP_UNIFORM(in), kTakenOff, kFailed);
  scene->Refresh();
}

SCENE_ANSWER(TeamManageScene, A_ITEM_DELETE) {
  constexpr StringId kNotDeleted{981022}, kWhy{981029}, kGone{981019};
  Net::ItemUseInfo deleted;
  Net::Result result = GProtocol::OnRecv_A_ITEM_DELETE(in, deleted);
  // Unlike the two handlers above, a refusal ends here without a redraw.
  if (!result.isOK()) return Net::RefuseInBox(result, {{Net::kAnyOther, kWhy}}, kNotDeleted);
  // Rosters learn what they wear before the scene is drawn again, so the redraw comes after their
  // update.
  Manage::Utility::RefreshUniformToRosterAll();
  scene->Refresh();
  const ItemTBLData* item = ItemTBL::Find(deleted.useItemID);
  // The deletion has already taken effect on screen; an item without a table row only goes without
  // the log entry and the closing message.
  if (!item) return;
  UserBase::Inst().InitPrevExchange();
  Log::LogSystem::OnSend_ItemDelete_Log(item->itemEffectCategory, std::to_string(item->uID), deleted.useCount);
  std::string message = Format("{0} {1}", item->GetItemName(), Manage::Utility::GetString(kGone));
  MessageItemBoxExUI::OpenDialog(deleted.useItemID, 1, /*isOnlyName*/ true, {.msg = message});
}
