/*
 * Fills the list of one ranking, with a row for each user or, in the class ranking, a row for each
 * class of the mode. Both kinds of row are the same component, whose two `Apply` overloads switch
 * between the groups `goRank` and `goClass`. A tap runs through the row's own `onLineupView`,
 * which is copied from the list as the row is made, so the list's callback must be set before its
 * `Apply`.
 */
#include "modes/versus/boxes/VersusHistoryRankListUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ColorUtility.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "league/TeamUtility.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Versus/VersusRankListItem", VersusRankListItemUI)
COMPONENT(VersusHistoryRankListUI)

using namespace Manage::Utility;

void VersusRankListItemUI::Describe(Fields& f) {
  FIELDS(goRank, goClass, label_Rank, label_TeamName, label_Point, sprite_RankBG, sprite_User, sprite_NationalFlag,
         sprite_TeamSymbol, uiGrade);
  METHOD(OnClickLineupView);
}

void VersusRankListItemUI::Apply(const Versus::UserRankInfo& info, bool isUser) {
  // Kept for a later tap, when `OnClickLineupView` reads the key and the division from it.
  userInfo = info;
  goRank->SetActive(true);
  goClass->SetActive(false);
  UIUtil::SetActive(sprite_User, isUser);
  // The place comes from the record and not from the position in the list, so users who share a
  // place can show the same number.
  UIUtil::SetLabel(label_Rank, std::to_string(info.ranking));
  UIUtil::SetColor(sprite_RankBG, GetColorByRankBG(info.ranking));
  Unit::TeamMarks::SetNation(sprite_NationalFlag, info.userNational, true);
  Unit::TeamMarks::SetSymbol(sprite_TeamSymbol, GetTeamIDFromTeamNO(info.userTeamNo), UnitEnum::TeamSymbol::Symbol_32,
                             false);
  UIUtil::SetLabel(label_TeamName, AsTyped(info.userTeamName));
  UIUtil::SetLabel(label_Point, GetMoneyText(info.rankPoint), CustomColor::Color_13);
}

void VersusRankListItemUI::Apply(const VersusUserGroupPointData& grade) {
  constexpr StringId kPointRange{912094};
  goRank->SetActive(false);
  goClass->SetActive(true);
  UIUtil::SetActive(sprite_User, false);
  // The second argument is the user's rank in the standing panel; a class row stands for no user
  // and passes 0.
  uiGrade.Apply(&grade, 0);
  UIUtil::SetLabel(label_Point, GetStringFormat(kPointRange, grade.pointMin, grade.pointMax), CustomColor::Color_13);
}

void VersusRankListItemUI::OnClickLineupView() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onLineupView(userInfo.userIndex, userInfo.userDevision);
}

void VersusHistoryRankListUI::Describe(Fields& f) {
  FIELDS(label_RankTitle, label_NameTitle, label_RecordTitle, uiList);
}

void VersusHistoryRankListUI::Apply(Versus::eRankKind kind, const Versus::UserRankList& list) {
  constexpr StringId kClass{912027}, kRank{900151}, kName{913010}, kTeam{912037};
  // One title for each ranking, in the order of `eRankKind`. The first two are equal because both
  // go by points.
  constexpr std::array kRecordTitles{913013, 913013, 913106, 912096, 912087};
  bool isClass = kind == Versus::eRankKind::UserClass;
  UIUtil::SetLabel(label_RankTitle, isClass ? kClass : kRank);
  UIUtil::SetLabel(label_NameTitle, isClass ? kName : kTeam);
  UIUtil::SetLabel(label_RecordTitle, StringId{At(kRecordTitles, kind)});

  // The rows are built anew on each call, so none of the previous ranking remain.
  uiList->RemoveAll();
  // The classes come from the table; of `list` only the mode is used here.
  if (isClass) {
    for (const auto* grade : VersusUserGroupPointTBL::GetDataList(list.modeType))
      uiList->AddItem<VersusRankListItemUI>()->Apply(*grade);
  } else {
    for (const Versus::UserRankInfo& user : list.userRankList) {
      Ref<VersusRankListItemUI> row = uiList->AddItem<VersusRankListItemUI>();
      row->Apply(user, user.userIndex == UserBase::Inst().nUserKey());
      row->onLineupView = onLineupView;
    }
  }
  uiList->ResetPosition();
}
