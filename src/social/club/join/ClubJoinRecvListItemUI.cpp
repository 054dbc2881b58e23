#include "social/club/join/ClubJoinRecvListItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/widgets/ClubMemberUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/JoinRecvListItem", ClubJoinRecvListItemUI)

void ClubJoinRecvListItemUI::Describe(Fields& f) {
  FIELDS(unit_ClubMember, group_Buttons);
  METHOD(OnClickConfirm);
  METHOD(OnClickReject);
  METHOD(OnClickIntroduce);
  METHOD(OnClickLineup);
  METHOD(OnClickMenu);
}

void ClubJoinRecvListItemUI::Apply(const Ptr<Club::User>& user, bool isOpened) {
  memberInfo = user;
  unit_ClubMember->Apply(user);
  UIUtil::SetActive(group_Buttons, isOpened);
}

void ClubJoinRecvListItemUI::OnClickConfirm() { onConfirm(memberInfo->userKey); }
void ClubJoinRecvListItemUI::OnClickReject() { onReject(memberInfo->userKey); }

void ClubJoinRecvListItemUI::OnClickIntroduce() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onIntroduce(memberInfo);
}

void ClubJoinRecvListItemUI::OnClickLineup() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onLineup(memberInfo);
}

void ClubJoinRecvListItemUI::OnClickMenu() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onMenu(memberInfo->userKey);
}
