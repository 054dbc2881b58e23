/*
 * Runs the creation tab for the name, back number and club, and passes what happens there on to
 * the owner of the page. Init connects the inputs to the page's callbacks, and Apply resets the
 * inputs and the club label for a new design. A chosen club is first stored in the manager's
 * current player and then read back for the label, so the label shows what is stored.
 */
#include "crafting/myplayer/creation/BasicSettingUI.h"

#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/creation/MyPlayerClubSelectBoxUI.h"
#include "crafting/myplayer/creation/MyPlayerNameBtnUI.h"
#include "engine/scene/FieldList.h"
#include "league/tables/TeamGroupTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/BasicSettingUI", BasicSettingUI)

using enum MyCostumeType;

void BasicSettingUI::Describe(Fields& f) {
  SettingPageUI::Describe(f);
  FIELDS(inputPlayerName, inputPlayerBackNum, label_Club);
  METHOD(OnClickClubSelect);
}

void BasicSettingUI::Init() {
  SettingPageUI::Init();
  inputPlayerName->onCheckOpenItemList = {this, [this] { onCheckOpenItemList(PLAYERNAME, false); }};
  inputPlayerBackNum->onCheckOpenItemList = {this, [this] { onCheckOpenItemList(BACKNO, false); }};
  inputPlayerName->enableCheck = {this, [this] { enableCheck(); }};
  // A new number also reports BACKNO through onClickItem, which a new name does not do.
  inputPlayerBackNum->enableCheck = {this, [this] {
                                       onClickItem(BACKNO);
                                       enableCheck();
                                     }};
}

void BasicSettingUI::Apply() {
  inputPlayerName->ResetValue();
  inputPlayerBackNum->ResetValue();
  ShowClub();
  SettingPageUI::Apply();
}

void BasicSettingUI::OnClickClubSelect() {
  // The false tells the owner that no item list is open for TEAMNO; the club popup is separate
  // from those lists.
  onCheckOpenItemList(TEAMNO, false);
  MyPlayerBase& player = *MyPlayerManager::Inst().myplayer;
  MyPlayerClubSelectBoxUI::Open(player.playerBase->teamNo(), {this, [this](int teamNo) {
                                                                // Runs when the popup is confirmed, after
                                                                // OnClickClubSelect has returned, so the player is
                                                                // fetched again instead of captured. The team has to
                                                                // be stored before ShowClub, which reads it from the
                                                                // player.
                                                                MyPlayerManager::Inst().myplayer->SetPlayerTeam(teamNo);
                                                                ShowClub();
                                                                onClickItem(TEAMNO);
                                                                enableCheck();
                                                              }});
}

void BasicSettingUI::ShowClub() {
  constexpr StringId kChooseClub{940526};
  const TeamGroupData* club = TeamGroupTBL::GetData(MyPlayerManager::Inst().myplayer->playerBase->teamNo());
  // A team number without a row in the table gives null, and the label then asks the user to
  // choose a club.
  UIUtil::SetLabel(label_Club, club ? StringId{club->teamNameFullNo} : kChooseClub);
}
