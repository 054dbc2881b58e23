#include "social/mail/list/MailGroupUI.h"

#include "app/sound/AppSound.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "economy/ads/ADTopFixItem.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/mail/MailData.h"
#include "social/mail/list/MailListItem.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("MailBox/MailGroupUI", MailGroupUI)

namespace {

int MostAtOnce() { return GameCommonTBL::GetData(GameCommonData::MAILBOX_RECEIVE_VALUE_CONTROL); }

}  // namespace

void MailGroupUI::Describe(Fields& f) {
  FIELDS(label_Empty, btn_AllRecive, scroll, wrapcontent, adBox);
  METHOD(OnRecive5);
}

void MailGroupUI::Init() {
  constexpr StringId kReceiveAll{981003};
  UIUtil::SetButtonEnable(btn_AllRecive, false, Manage::Utility::GetStringFormat(kReceiveAll, MostAtOnce()));
  UIUtil::SetActive(label_Empty, false);
  wrapcontent->onFill = {this, &MailGroupUI::Fill};
}

void MailGroupUI::Apply(Actions newActions) {
  actions = std::move(newActions);
  adBox->onClickAD = actions.onClickAD;
  ApplyAD();
}

void MailGroupUI::ApplyAD() {
  AdManager& adverts = AdManager::Inst();
  if (adverts.IsActiveTimeAD(ADTIMELIMIT::MailBox))
    Net::GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::MailBox);
  Ptr<const ADTimeLimitData> limit = adverts.GetTimeLimitData(ADTIMELIMIT::MailBox);
  bool isShown = limit && limit->isEnable;
  UIUtil::SetActive(adBox, isShown);
  if (isShown) adBox->Apply(limit);
}

void MailGroupUI::Refresh(const MailList& list, bool fromTop) {
  maildatalist = list;
  UIUtil::SetButtonEnable(btn_AllRecive, !list.empty());
  UIUtil::SetActive(label_Empty, list.empty());
  if (fromTop) scroll->ResetPosition();
  wrapcontent->SetCount(Count(list));
}

void MailGroupUI::Fill(Object& row, int /*place*/, int index) {
  row.Get<MailListItem>()->Apply(At(maildatalist, index), {.receive = actions.receive, .remove = actions.remove});
  if (index == Count(maildatalist) - 1) actions.list();
}

void MailGroupUI::OnRecive5() {
  constexpr StringId kNoMail{981023};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (maildatalist.empty()) return void(MessageBoxUI::Open({.msg = kNoMail}));
  int count = std::min(Count(maildatalist), MostAtOnce());
  actions.receive(MailList(maildatalist.begin(), maildatalist.begin() + count));
}
