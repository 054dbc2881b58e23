// What the user sees after they have used or deleted an item.

#include "app/frame/AppScene.h"
#include "economy/items/ItemDeletion.h"
#include "economy/items/ItemMessages.h"
#include "economy/items/ItemResults.h"
#include "economy/packs/Openings.h"
#include "economy/shop/MoreRoom.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "social/mail/inventory/InventoryGroupScene.h"
#include "social/mail/scene/MailBoxScene.h"
#include "team/roster/RosterMessages.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

namespace GProtocol = Net::GProtocol;

static void RefreshTab(const Ref<MailBoxScene>& scene) {
  UserBase::Inst().InitPrevExchange();
  scene->Find<InventoryGroupScene>(MailBoxSubScene::Type::Inventory)->RefreshInven();
}

/// Tells the user that some cards went to the mailbox, because there was no room for them.
static void TellOfMail(int packID) {
  constexpr StringId kPlayersMailed{936349}, kStaffMailed{936488};
  const ItemTBLData* pack = ItemTBL::Find(packID);
  bool isStaff = pack && pack->effectCategory() == ITEM_EFFECT_CATEGORY::StaffPack;
  Openings::Afterwards([text = isStaff ? kStaffMailed : kPlayersMailed] { MessageUI::Active(text); });
}

SCENE_ANSWER(MailBoxScene, A_ITEM_USE) {
  using enum GProtocol::ItemUseResult;
  constexpr StringId kNotNow{981028};
  Net::ItemUseInfo used;
  Net::Result result = GProtocol::OnRecv_A_ITEM_USE(in, used);
  if (used.isValid()) {
    if (result == UsedWithMail) TellOfMail(used.useItemID);
    return RefreshTab(scene);
  }
  if (result == NoCardRoom) return OfferMoreCardRoom();
  if (result == NoStaffRoom) return OfferMoreStaffRoom();
  Net::RefuseInBox(result, {{NotNow, kNotNow}});
}

SCENE_ANSWER(MailBoxScene, A_ITEM_DELETE) {
  TakeItemDeletion(in, [&] { RefreshTab(scene); });
}

SCENE_ANSWER(MailBoxScene, A_TEAM_CHANGE) {
  constexpr StringId kChangeClub{920070}, kRefused{920074}, kWelcome{920075};
  int formerTeam;
  Net::Result result = GProtocol::OnRecv_A_TEAM_CHANGE(in, formerTeam);
  if (!result.isOK()) return Net::RefuseInBox(result, {{Net::kAnyOther, kRefused}}, kChangeClub);
  InventoryGroupScene::onTeamChanged();
  MessageUI::Active(kWelcome, {.activeTime = 3});
  if (scene) AppScene::Load(SceneType::MainMenuScene);
}
