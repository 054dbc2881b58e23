/*
 * Lists the badges it is given by club number and reports the one that the user confirms. `Open`
 * stores the list, the counts per club and the first choice, then fills the cells. A click on a
 * cell only moves `selectInfo` and redraws; the caller's callback runs when the choice is
 * confirmed, just before the box closes.
 */
#include "team/badges/deck/TeamAbilityBadgeSelectBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/badges/deck/TeamAbilityBadgeIconUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityBadgeSelectBoxUI", TeamAbilityBadgeSelectBoxUI)

void TeamAbilityBadgeSelectBoxUI::Open(TeamBadgeLevels::Badges lstInfo, TeamBadgeLevels::TeamCounts dicMyTeam,
                                       const TeamAbilityData& selectInfo,
                                       Callback<const TeamAbilityData&> dgRegisterInfo) {
  auto box = MainUI::ActiveUI<TeamAbilityBadgeSelectBoxUI>(UI::TeamBadgeSelectBoxUI,
                                                           "TeamManage/TeamAbility/TeamAbilityBadgeSelectBoxUI");
  if (!box) return;
  // The box is already active at this point, so with nothing to choose from it has to be closed
  // again.
  if (lstInfo.empty()) return box->OnClose();
  std::ranges::stable_sort(lstInfo, {}, &TeamAbilityData::deckTeamNo);
  box->lstInfo = std::move(lstInfo);
  box->dicMyTeam = std::move(dicMyTeam);
  box->selectInfo = &selectInfo;
  box->onRegisterInfo = std::move(dgRegisterInfo);
  // The list and `selectInfo` must be in place before the count is set, because `SetWrapContent`
  // reads both when it fills a cell.
  box->uiWrapContent->SetCount(Count(box->lstInfo));
  box->scrollViewUI->ResetPosition();
  box->SetDesc();
}

void TeamAbilityBadgeSelectBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(scrollViewUI, uiWrapContent, label_Desc, button_OK);
  METHOD(OnRegisterInfo);
}

void TeamAbilityBadgeSelectBoxUI::Init() {
  uiWrapContent->onFill = {this, &TeamAbilityBadgeSelectBoxUI::SetWrapContent};
}

void TeamAbilityBadgeSelectBoxUI::SetWrapContent(Object& cell, int, int realIndex) {
  Ref<TeamAbilityBadgeIconUI> icon = cell.Get<TeamAbilityBadgeIconUI>();
  // A cell can be filled again for another index, so each fill sets both the callback and the
  // badge anew.
  icon->onClickBadge = {this, &TeamAbilityBadgeSelectBoxUI::OnClickBadge};
  icon->Apply(*At(lstInfo, realIndex), selectInfo->deckTeamNo);
}

void TeamAbilityBadgeSelectBoxUI::OnClickBadge(const TeamAbilityData& badge) {
  selectInfo = &badge;
  // Refilling redraws the selection mark, which depends on comparing each badge's club with the
  // new choice.
  uiWrapContent->Refill();
  SetDesc();
}

void TeamAbilityBadgeSelectBoxUI::SetDesc() {
  constexpr StringId kPickClub{940513}, kOfThisClub{940514};
  using namespace Manage::Utility;
  int teamNo = selectInfo->deckTeamNo;
  // Club number 0 means that no club is chosen yet, so the button stays disabled and the text asks
  // for one.
  button_OK->SetEnabled(teamNo != 0);
  if (teamNo == 0) {
    UIUtil::SetLabel(label_Desc, kPickClub, CustomColor::Color_04);
  } else {
    UIUtil::SetLabel(label_Desc, GetStringFormat(kOfThisClub, GetString(selectInfo->name), dicMyTeam.Get(teamNo)),
                     UIColor{53, 208, 127});
  }
}

void TeamAbilityBadgeSelectBoxUI::OnRegisterInfo() {
  onRegisterInfo(*selectInfo);
  OnClose();
}
