#include "social/club/members/ClubMemberControllItemUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "social/club/members/ClubMemberControllMenuItemUI.h"
#include "social/club/members/MemberOrder.h"
#include "social/club/widgets/ClubMemberUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/MemberControllItem", ClubMemberControllItemUI)

void ClubMemberControllItemUI::Describe(Fields& f) {
  FIELDS(unit_ClubMember, uiControllMenu, controllMenuItems, label_memberRanking, label_LoginDate);
  METHOD(OnOpenControllMenu);
  METHOD(OnCloseControllMenu);
}

void ClubMemberControllItemUI::Apply(const Ptr<Club::User>& user) {
  constexpr UIColor kHere{0, 166, 81}, kAway{130, 135, 154};
  if (currUser && currUser->userKey != user->userKey) UIUtil::SetActive(uiControllMenu, false);
  currUser = user;
  unit_ClubMember->Apply(user);
  unit_ClubMember->SetUserExp(user->weekEXP, user->accExp);
  UIUtil::SetLabel(label_memberRanking, user->rank < 1 ? "-" : std::to_string(user->rank));
  UIUtil::SetLabel(label_LoginDate, Club::Utility::GetLoginText(*user), user->isLogin ? kHere : kAway);

  for (const auto& item : controllMenuItems) {
    item->Apply(*ClubManager::Inst().myMemberInfo, *user);
    item->onControll = {this, [this](ClubMemberControllMenuType type) {
                          OnCloseControllMenu();
                          onControll(type, currUser->userKey);
                        }};
  }
}

void ClubMemberControllItemUI::OnOpenControllMenu() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  UIUtil::SetActive(uiControllMenu, true);
}

void ClubMemberControllItemUI::OnCloseControllMenu() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  UIUtil::SetActive(uiControllMenu, false);
}
