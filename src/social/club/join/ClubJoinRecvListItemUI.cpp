#include "social/club/join/ClubJoinRecvListItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/widgets/ClubMemberUI.h"

TEMPLATE("Club/ItemUI/JoinRecvListItem", ClubJoinRecvListItemUI)

void ClubJoinRecvListItemUI::Describe(Fields& f) {
  FIELD(unit_ClubMember);
  METHOD(OnClickConfirm);
  METHOD(OnClickReject);
  METHOD(OnClickIntroduce);
}

void ClubJoinRecvListItemUI::Apply(const Ptr<Club::User>& user) {
  memberInfo = user;
  unit_ClubMember->Apply(user);
}

void ClubJoinRecvListItemUI::OnClickConfirm() { onConfirm(memberInfo->userKey); }
void ClubJoinRecvListItemUI::OnClickReject() { onReject(memberInfo->userKey); }

void ClubJoinRecvListItemUI::OnClickIntroduce() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onIntroduce(memberInfo);
}
