#include "social/club/members/ClubMemberControllMenuItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubUtility.h"
#include "social/club/User.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ClubMemberControllMenuItemUI)

void ClubMemberControllMenuItemUI::Describe(Fields& f) {
  FIELDS(controllType, label_Name);
  METHOD(OnControll);
}

bool ClubMemberControllMenuItemUI::IsCheckActive(ClubMemberControllMenuType type, const Club::User& baseInfo,
                                                 const Club::User& user) {
  using enum ClubMemberControllMenuType;
  bool isOther = baseInfo.userKey != user.userKey;
  bool isAbove = isOther && baseInfo.authLevel != ClubMemberLevel::None && baseInfo.authLevel < user.authLevel;
  switch (type) {
    case Withdraw:
      return isAbove && Club::Utility::IsAuth(ClubAuthority::isWithdraw, baseInfo.authLevel);
    case ModifyAuth:
      return isAbove && Club::Utility::IsAuth(ClubAuthority::isModifyAuth, baseInfo.authLevel);
    case FriendRequest:
      return isOther && !user.isFriend;
    case FriendVersus:
      return isOther && user.isFriend && user.isLogin;
    default:
      return true;
  }
}

void ClubMemberControllMenuItemUI::Apply(const Club::User& baseInfo, const Club::User& user) {
  constexpr int kFirstName = 970302;
  UIUtil::SetLabel(label_Name, StringId{kFirstName + ToInt(controllType)});
  UIUtil::SetActive(&object(), IsCheckActive(controllType, baseInfo, user));
}

void ClubMemberControllMenuItemUI::OnControll() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onControll(controllType);
}
