#include "social/club/members/ClubMemeberListItemUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/User.h"
#include "social/club/widgets/ClubMemberUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/MemberListItem", ClubMemeberListItemUI)

void ClubMemeberListItemUI::Describe(Fields& f) {
  FIELDS(label_Rank, label_JoinDate, label_Point, label_Donate, uiMember);
}

void ClubMemeberListItemUI::Apply(const Ptr<Club::User>& user) {
  SetMemberInfo(user);
  SetRank(*user);
  UIUtil::SetLabel(label_Point, Format("{0}/{1}", user->weekEXP, user->accExp));
  DateTime joined = user->joinDate;
  UIUtil::SetLabel(label_JoinDate, Format("{0}.{1}.{2}", joined.year(), joined.month(), joined.day()));
}

void ClubMemeberListItemUI::SetRank(const Club::User& user) {
  UIUtil::SetLabel(label_Rank, user.rank < 1 ? "-" : std::to_string(user.rank));
}

void ClubMemeberListItemUI::SetMemberInfo(const Ptr<Club::User>& user) { uiMember->Apply(user); }

void ClubMemeberListItemUI::SetDonate(const Club::User& user) {
  UIUtil::SetLabel(label_Donate, Manage::Utility::GetMoneyText(user.donateMoney));
}
