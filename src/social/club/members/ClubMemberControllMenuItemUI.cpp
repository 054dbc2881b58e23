#include "social/club/members/ClubMemberControllMenuItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubUtility.h"
#include "social/club/User.h"
#include "social/friends/FriendManager.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ClubMemberControllMenuItemUI)

/// The list of members doesn't say who is a friend; only a member's details and the user's own friend list do.
static bool IsFriend(const Club::User& user) {
  return user.isFriend || FriendManager::Inst().GetFriend(FriendType::Accept, user.userKey);
}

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
      return isOther && !IsFriend(user);
    case FriendVersus:
      return isOther && IsFriend(user) && user.isLogin;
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
