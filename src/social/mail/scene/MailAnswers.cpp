// Reacts to the server's answers about mails.

#include "economy/items/boxes/MessageItemBoxUI.h"
#include "economy/shop/MoreRoom.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "platform/ServiceModule.h"
#include "social/mail/CommonMailTypeTBL.h"
#include "social/mail/MailData.h"
#include "social/mail/MailMessages.h"
#include "social/mail/list/MailGroupScene.h"
#include "social/mail/list/MailListItem.h"
#include "social/mail/scene/MailBoxScene.h"
#include "ui/bars/MainTopUI.h"

namespace GProtocol = Net::GProtocol;

namespace {

Ptr<MailGroupScene> MailTab(const Ref<MailBoxScene>& scene) {
  return scene->Find<MailGroupScene>(MailBoxSubScene::Type::Mail);
}

void ShowRefusal(const Ref<MailBoxScene>& scene, Net::Result result) {
  using enum GProtocol::MailRefusal;
  constexpr StringId kNoEquipRoom{981066}, kGone{981026}, kNotNow{981028};
  // The mail was received on another device, or has expired.
  if (result == Gone) MailTab(scene)->Reload();
  if (result == NoStaffRoom) return OfferMoreStaffRoom();
  if (result == NoCardRoom) return OfferMoreCardRoom();
  if (result == NoEquipRoom) return Net::Refuse(result, {{NoEquipRoom, kNoEquipRoom}});
  Net::RefuseInBox(result, {{Gone, kGone}, {NotNow, kNotNow}});
}

/// Writes each received mail to the game log, and may then ask the user for a review in an app store.
/// `CommonMailTypeTBL` names a store for some kinds of mail; the last such mail decides on the store.
void OnOpened(const MailGroupScene& tab, const std::vector<int>& openMailUIDs) {
  int market = 0;
  for (int nMailUID : openMailUIDs) {
    const auto* held = FindIf(tab.mails, [&](const auto& each) { return each->nMailUID == nMailUID; });
    if (!held) continue;
    const MailData& mail = **held;
    Log::LogSystem::OnSend_ItemGet_MailBox_Log(CommonMailTypeTBL::GetMailLogType(mail.nMailType), mail.nMailType,
                                               mail.nItemUID, mail.nItemCount);
    if (int wanted = CommonMailTypeTBL::GetMailPopup(mail.nMailType); wanted > 0) market = wanted;
  }
  ServiceModule::ShowReview(market);
}

}  // namespace

SCENE_ANSWER(MailBoxScene, A_MAIL_LIST) {
  Net::MailRecvInfo page;
  if (GProtocol::OnRecv_A_MAIL_LIST(in, page).isOK()) MailTab(scene)->RecvMailList(page);
}

SCENE_ANSWER(MailBoxScene, A_MAIL_RECV) {
  constexpr StringId kReceived{981024};
  Net::MailOpenInfo opened;
  Net::Result result = GProtocol::OnRecv_A_MAIL_RECV(in, opened);
  if (!result.isOK()) return ShowRefusal(scene, result);
  MainTopUI::RefreshMyMoney();
  Ptr<MailGroupScene> tab = MailTab(scene);
  MessageItemBoxUI::OpenDialog(opened.ShowobtainItems.items, opened.ShowobtainPlayers, opened.ShowobtainStaffs,
                               {.msg = kReceived});
  OnOpened(*tab, opened.openMailUIDs);
  tab->ReceiveMail(opened.openMailUIDs);
}

SCENE_ANSWER(MailBoxScene, A_MAIL_DELETE) {
  int nMailUID = 0;
  Net::Result result = GProtocol::OnRecv_A_MAIL_DELETE(in, nMailUID);
  Ptr<MailGroupScene> tab = MailTab(scene);
  if (!result.isOK()) {
    Net::Refuse(result);
    return tab->Reload();
  }
  if (const auto* mail = FindIf(tab->mails, [&](const auto& held) { return held->nMailUID == nMailUID; }))
    MailListItem::ShowDeleted(**mail);
  tab->RecvDeleteMail(nMailUID);
}
