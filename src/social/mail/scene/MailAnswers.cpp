// What the user sees of the mailbox's answers.

#include "app/tables/common/CommonMailTypeTBL.h"
#include "economy/items/boxes/MessageItemBoxUI.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "platform/ServiceModule.h"
#include "shell/bars/MainTopUI.h"
#include "social/mail/MailData.h"
#include "social/mail/MailMessages.h"
#include "social/mail/list/MailGroupScene.h"
#include "social/mail/list/MailListItem.h"
#include "social/mail/scene/MailBoxScene.h"
#include "social/mail/scene/MoreRoom.h"

namespace GProtocol = Net::GProtocol;

namespace {

enum Refusal { kNoStaffRoom = 95, kNoCardRoom = 96, kGone = 97, kNoEquipRoom = 98, kNotNow = 99 };

Ptr<MailGroupScene> MailTab(const Ref<MailBoxScene>& scene) {
  return scene->Find<MailGroupScene>(MailBoxSubScene::Type::Mail);
}

void ShowRefusal(Net::Result result) {
  switch (result.server()) {
    case kNoStaffRoom:
      return OfferMoreStaffRoom();
    case kNoCardRoom:
      return OfferMoreCardRoom();
    case kNoEquipRoom:
      return Net::Refuse(result, {{kNoEquipRoom, StringId{981066}}});
    default:
      return Net::RefuseInBox(result, {{kGone, StringId{981026}}, {kNotNow, StringId{981028}}});
  }
}

/// Some kinds of mail are a moment to ask for a review; the last of them decides.
void AskForReview(const MailGroupScene& tab, const std::vector<int>& openMailUIDs) {
  int market = 0;
  for (int nMailUID : openMailUIDs) {
    const auto* mail = FindIf(tab.mails, [&](const auto& held) { return held->nMailUID == nMailUID; });
    int wanted = mail ? CommonMailTypeTBL::GetMailPopup((*mail)->nMailType) : 0;
    if (wanted > 0) market = wanted;
  }
  ServiceModule::ShowReview(market);
}

}  // namespace

SCENE_ANSWER(MailBoxScene, A_MAIL_LIST) {
  Net::MailRecvInfo page;
  if (GProtocol::OnRecv_A_MAIL_LIST(in, page).isOK()) MailTab(scene)->RecvMailList(page);
}

SCENE_ANSWER(MailBoxScene, A_MAIL_RECV) {
  Net::MailOpenInfo opened;
  Net::Result result = GProtocol::OnRecv_A_MAIL_RECV(in, opened);
  if (!result.isOK()) return ShowRefusal(result);
  MainTopUI::RefreshMyMoney();
  Ptr<MailGroupScene> tab = MailTab(scene);
  MessageItemBoxUI::OpenDialog(opened.ShowobtainItems.items, opened.ShowobtainPlayers, opened.ShowobtainStaffs,
                               {.msg = StringId{981024}});
  AskForReview(*tab, opened.openMailUIDs);
  tab->ReceiveMail(opened.openMailUIDs);
}

SCENE_ANSWER(MailBoxScene, A_MAIL_DELETE) {
  int nMailUID = 0;
  Net::Result result = GProtocol::OnRecv_A_MAIL_DELETE(in, nMailUID);
  if (!result.isOK()) return Net::Refuse(result);
  Ptr<MailGroupScene> tab = MailTab(scene);
  if (const auto* mail = FindIf(tab->mails, [&](const auto& held) { return held->nMailUID == nMailUID; }))
    MailListItem::ShowDeleted(**mail);
  tab->RecvDeleteMail(nMailUID);
}
