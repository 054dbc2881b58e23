#include "social/club/members/ClubSmallMemberItemUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubUtility.h"
#include "social/club/User.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/SmallMemberItem", ClubSmallMemberItemUI)

void ClubSmallMemberItemUI::Describe(Fields& f) { FIELDS(sprite_LevelIcon, label_UserName); }

void ClubSmallMemberItemUI::Apply(const Ptr<Club::User>& user) {
  if (!user) return;
  Club::Utility::SetAuthImage(sprite_LevelIcon, user->authLevel);
  UIUtil::SetLabel(label_UserName, AsTyped(user->userName));
}
