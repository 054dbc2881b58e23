#include "social/club/join/ClubSearchListItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/buffs/ClubBuffItemUI.h"
#include "social/club/join/ClubEnterBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/SearchListItem", ClubSearchListItemUI)

void ClubSearchListItemUI::Describe(Fields& f) {
  FIELDS(unit_Club, label_Ranking, go_Main, go_Card, go_Detail, button_Enter, buffs);
  METHOD(OnClickEnter);
  METHOD(OnClickMembers);
  METHOD(OnClickDetailView);
}

void ClubSearchListItemUI::Apply(const Ptr<Club::ClubSearch>& clubData) {
  club = clubData;
  UIUtil::SetActive(go_Main, club != nullptr);
  if (!club) return;
  unit_Club->Apply(club->clubBase);
  UIUtil::SetLabel(label_Ranking, Club::Utility::GetRankingText(club->clubBase.ranking));
  for (int slot = 0; const Ref<ClubBuffItemUI>& buff : buffs) {
    bool exists = HasIndex(club->buffs.buffSlot, slot);
    UIUtil::SetActive(buff, exists);
    if (exists) buff->Apply(club->buffs.buffSlot[slot], slot + 1);
    ++slot;
  }
  ShowEnter();
  ShowView();
}

void ClubSearchListItemUI::ShowEnter() {
  constexpr StringId kWithdrawText{970048}, kApply{970009}, kJoinNow{970010};
  constexpr std::string_view kClosed = "383b40", kWithdraw = "7a2525", kAsk = "156ddb", kJoin = "855b00";
  bool asksFirst = club->clubBase.joinType == Club::JoinType::Signup;
  bool isEnabled = club->isWait || (!ClubManager::Inst().isJoin() && club->clubBase.joinType != Club::JoinType::Reject);
  UIUtil::SetButton(button_Enter, isEnabled, club->isWait ? kWithdrawText : asksFirst ? kApply : kJoinNow);
  UIUtil::SetColor16(button_Enter->object().Get<Sprite>(), !isEnabled     ? kClosed
                                                           : club->isWait ? kWithdraw
                                                           : asksFirst    ? kAsk
                                                                          : kJoin);
}

void ClubSearchListItemUI::ShowView() {
  UIUtil::SetActive(go_Card, !club->isDetail);
  UIUtil::SetActive(go_Detail, club->isDetail);
}

void ClubSearchListItemUI::OnClickEnter() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  club->isWait ? onEnterCancel(club->clubBase) : void(ClubEnterBoxUI::Open(club->clubBase));
}

void ClubSearchListItemUI::OnClickMembers() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubInterface::OnMemberView(club->clubKey());
}

void ClubSearchListItemUI::OnClickDetailView() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  club->isDetail = !club->isDetail;
  ShowView();
}
