/*
 * Shows one club's standing in the club war in either of two forms. The club's own widget, the
 * rank and its colour are the same in both; `isDetail` changes only the texts for members and
 * points.
 */
#include "social/club/war/ClubWarTopRankItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/war/ClubBattlePointBonusRatioTBL.h"
#include "social/club/war/ClubWar.h"
#include "social/club/widgets/ClubBaseUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/War/RankItem", ClubWarTopRankItemUI)

using namespace Manage::Utility;

void ClubWarTopRankItemUI::Describe(Fields& f) {
  FIELDS(sprite_RankBG, label_Rank, label_ClubMember, label_TotalPoint, unit_ClubBase);
}

void ClubWarTopRankItemUI::Apply(const Club::ClubWarClubInfo& info, bool isDetail) {
  constexpr StringId kPointsWithBonus{970531}, kCountOfMost{970530}, kSum{970532}, kPoints{970537};
  int people = info.clubWarEnterMemberCnt;
  unit_ClubBase->Apply(info.clubBase);
  UIUtil::SetColor(sprite_RankBG, GetColorByRankBG(info.clubWarRank));
  // A rank below 1 means that there is no place to show, so it becomes a dash. The colour lookup
  // above still gets the raw number.
  UIUtil::SetLabel(label_Rank, info.clubWarRank < 1 ? "-" : std::to_string(info.clubWarRank));
  // In detail, the number of participants is also the key to the bonus ratio, so both figures
  // belong to the same count. Otherwise it is set against all members.
  UIUtil::SetLabel(label_ClubMember,
                   isDetail ? GetStringFormat(kPointsWithBonus, people, ClubBattlePointBonusRatioTBL::GetData(people))
                            : GetStringFormat(kCountOfMost, people, info.clubWarTotalMemberCnt));
  UIUtil::SetLabel(label_TotalPoint, isDetail ? GetStringFormat(kSum, GetMoneyText(info.clubWarBasePoint()),
                                                                GetMoneyText(info.clubWarBonusPoint))
                                              : GetStringFormat(kPoints, GetMoneyText(info.clubWarTotalPoint)));
}
