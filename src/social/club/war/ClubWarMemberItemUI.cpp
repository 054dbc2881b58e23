#include "social/club/war/ClubWarMemberItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "social/club/widgets/ClubMemberUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/War/MemberItem", ClubWarMemberItemUI)

using namespace Manage::Utility;

void ClubWarMemberItemUI::Describe(Fields& f) { FIELDS(sprite_RankBG, label_Rank, label_TotalPoint, unit_ClubMember); }

void ClubWarMemberItemUI::Apply(const Club::ClubWarMemberInfo& info) {
  constexpr StringId kFormerMember{970270}, kPoints{970537};
  Ptr<Club::User> member = ClubManager::Inst().members().Find(info.userKey);
  if (!member) {
    // The member has left the club after earning these points.
    member = MakePtr<Club::User>();
    member->userName = GetString(kFormerMember);
  }
  unit_ClubMember->Apply(member);
  UIUtil::SetColor(sprite_RankBG, GetColorByRankBG(info.clubMemerRank));
  UIUtil::SetLabel(label_Rank, info.clubMemerRank < 1 ? "-" : std::to_string(info.clubMemerRank));
  UIUtil::SetLabel(label_TotalPoint, GetStringFormat(kPoints, GetMoneyText(info.clubMemerPoint)));
}
