/*
 * Draws the turn-versus lobby from the shared manager: the week, the grade, match counts, the
 * roster and a list that the toggle switches between open matches and history. Apply redraws
 * everything, while the toggle and the filter redraw only through SetMatchList, which picks the
 * source, rebuilds the rows and sets the progress text and filter button for the same mode. The
 * filter acts on open matches alone. Init connects the combo box and the roster box, so that their
 * choices come back to OnFilterSelect and OnClick_SelectRoster.
 */
#include "modes/turnversus/lobby/TurnVersusMainUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/grades/TurnVersusGradeInfoBoxUI.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"
#include "modes/versus/lobby/VersusLineupViewBoxUI.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/LobbyQuestions.h"
#include "team/roster/RosterUtility.h"
#include "ui/controls/ComboSelectBoxUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TurnVersus/TurnVersusMain", TurnVersusMainUI)

using namespace Manage::Utility;
using TurnVersus::MatchInfo;
using enum TurnVersusDefineTBL::Type;

static TurnVersusManager& tVsMgr() { return TurnVersusManager::Inst(); }

void TurnVersusMainUI::Describe(Fields& f) {
  FIELDS(toggle_match, button_SelectType, button_Roster, uiComboBox, uiRosterSelectBox, uiScrollView_List, uiGrade,
         label_weekly, label_remainTime, label_point, label_MatchProgressInfo, label_ProgressMatchCount,
         label_ProgressMatchMaxCount, label_WeeklyPlayMatchCount, label_Empty);
  METHOD(OnToggle_List);
  METHOD(OnClickComboBoxOpen);
  METHOD(OnClick_Match);
  METHOD(OnClick_GradeInfo);
  METHOD(OnClick_LineupView);
  METHOD(OnClick_RosterBoxOpen);
}

void TurnVersusMainUI::Init() {
  uiComboBox->onSelectCombo = {this, &TurnVersusMainUI::OnFilterSelect};
  uiRosterSelectBox->onSelectRoster = {this, &TurnVersusMainUI::OnClick_SelectRoster};
}

void TurnVersusMainUI::Apply() {
  SetBaseInfoGroup();
  SetUserMatchInfo();
  SetUserProgressMatch();
  SetUserWeeklyPlayMatchCount();
  SetMatchList();
  SetRoaster();
}

void TurnVersusMainUI::SetBaseInfoGroup() {
  constexpr StringId kWeek{915030}, kDays{929006}, kHours{929007}, kMinutes{929008}, kSeconds{936075};
  UIUtil::SetLabel(label_weekly, GetStringFormat(kWeek, tVsMgr().weeklyNo()));
  // Written once per Apply, so the text stands still until the next one.
  UIUtil::SetLabel(label_remainTime, GetRemainTimeText(tVsMgr().remainTime(), {kDays, kHours, kMinutes, kSeconds}));
}

void TurnVersusMainUI::SetUserMatchInfo() {
  constexpr StringId kPoints{912019};
  TurnVersus::Utility::ShowGrade(uiGrade, TurnVersusActivePointGradeTBL::GetDataByPoint(tVsMgr().gradePoint()));
  UIUtil::SetLabel(label_point, GetStringFormat(kPoints, tVsMgr().gradePoint()));
}

void TurnVersusMainUI::SetUserProgressMatch() {
  UIUtil::SetLabel(label_ProgressMatchCount, std::to_string(tVsMgr().matchList.size()));
  // The leading slash lets the two labels read as one text, such as "3 / 10".
  UIUtil::SetLabel(label_ProgressMatchMaxCount, Format(" / {0}", TurnVersusDefineTBL::GetData(Max_MyTurn)));
}

void TurnVersusMainUI::SetUserWeeklyPlayMatchCount() {
  int needed = TurnVersusDefineTBL::GetData(Min_Play_Turn);
  // Extra turns are capped at the requirement: with 5 needed and 7 played, the label says "5 / 5".
  UIUtil::SetLabel(label_WeeklyPlayMatchCount,
                   Format("{0} / {1}", std::min(tVsMgr().weeklyPlayTurnCount, needed), needed));
}

std::vector<MatchInfo> TurnVersusMainUI::FilteredOpenMatches() const {
  // Works on a copy, because the counts and the empty label still need the manager's full list.
  std::vector<MatchInfo> matches = tVsMgr().matchList;
  // Each match is compared with the one filter that hides it: OtherTurn hides the user's turns,
  // and UserTurn hides the opponent's. All equals neither, so nothing is erased.
  std::erase_if(matches, [&](const MatchInfo& match) {
    return currFilterType == (match.isMyTurn ? TurnVersusFilterType::OtherTurn : TurnVersusFilterType::UserTurn);
  });
  // Pairs compare the turn first and the inning second, and true is greater than false. Thus
  // (true, 3), (false, 9), (true, 7) becomes (true, 7), (true, 3), (false, 9). Equal pairs keep
  // the manager's order.
  std::ranges::stable_sort(matches, std::greater(),
                           [](const MatchInfo& match) { return std::pair(match.isMyTurn, match.inning); });
  return matches;
}

void TurnVersusMainUI::SetMatchList() {
  bool isOpen = toggle_match->value();
  UpdateList(isOpen ? FilteredOpenMatches() : tVsMgr().historyList, isOpen);
  SetMatchProgressInfo(isOpen);
  SetSelectItemType(isOpen);
}

void TurnVersusMainUI::UpdateList(const std::vector<MatchInfo>& list, bool bPlay) {
  constexpr StringId kNoOpenMatches{992026}, kNoFinishedMatches{992027};
  // The old rows go first, or the new ones would be added below them.
  uiScrollView_List->RemoveAll();
  for (const MatchInfo& match : list)
    uiScrollView_List->AddItem<TurnVersusMatchItemUI>()->Apply(match, bPlay, rowActions);
  uiScrollView_List->Reposition();
  uiScrollView_List->ResetPosition();
  UIUtil::SetLabel(label_Empty, bPlay ? kNoOpenMatches : kNoFinishedMatches);
  // Not shown for a list that is empty only because of the filter.
  UIUtil::SetActive(label_Empty, (bPlay ? tVsMgr().matchList : tVsMgr().historyList).empty());
}

void TurnVersusMainUI::SetMatchProgressInfo(bool isOpen) {
  UIUtil::SetLabel(label_MatchProgressInfo,
                   isOpen ? Format("{0} / {1}", Count(tVsMgr().matchList), TurnVersusDefineTBL::GetData(Max_MyTurn))
                          : std::to_string(tVsMgr().historyList.size()));
}

void TurnVersusMainUI::SetSelectItemType(bool isOpen) {
  constexpr StringId kAll{915061}, kMyTurn{915003}, kTheirTurn{915004};
  constexpr std::array kFilterNames{kAll, kMyTurn, kTheirTurn};
  UIUtil::SetActive(button_SelectType, isOpen);
  // Filter values begin at 1 and array positions at 0, so All (1) reads entry 0 and OtherTurn (3)
  // reads entry 2. The names must stay in the order of the enum.
  UIUtil::SetButton(button_SelectType, true, At(kFilterNames, ToInt(currFilterType) - 1));
  // A combo box left open would still offer filters after a switch to history.
  uiComboBox->OnClose();
}

void TurnVersusMainUI::SetRoaster() {
  UIUtil::SetButton(button_Roster, true, RosterSelectListItem::GetRosterName(tVsMgr().playRoster));
}

void TurnVersusMainUI::OnToggle_List() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetMatchList();
}

void TurnVersusMainUI::OnClickComboBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The box gets the current filter before it becomes visible.
  uiComboBox->Apply(ToInt(currFilterType));
  uiComboBox->SetActive(true);
}

void TurnVersusMainUI::OnFilterSelect(uint8_t type) {
  // Closes before the comparison, so that picking the current filter also closes the box.
  uiComboBox->OnClose();
  // The exchange stores the new filter and returns the old one. Picking the same filter again
  // skips the rebuild, and the list keeps its scroll position.
  if (std::exchange(currFilterType, TurnVersusFilterType(type)) != TurnVersusFilterType(type)) SetMatchList();
}

void TurnVersusMainUI::OnClick_Match() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnMatch();
}

void TurnVersusMainUI::OnClick_GradeInfo() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  TurnVersusGradeInfoBoxUI::Open();
}

void TurnVersusMainUI::OnClick_LineupView() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  auto box = VersusLineupViewBoxUI::Open(LineupView::ContentsType::TurnVersus, tVsMgr().playRoster);
  // Captures nothing, so the callback does not depend on this screen still being there.
  box->onChangeLineup = [](int roster) { Lobby::AskToChangeLineup(roster); };
}

void TurnVersusMainUI::OnClick_RosterBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiRosterSelectBox->Apply(tVsMgr().playRoster);
  uiRosterSelectBox->SetActive(true);
}

void TurnVersusMainUI::OnClick_SelectRoster(int roster) {
  uiRosterSelectBox->OnClose();
  // Picking the roster already in use only closes the box, with no question asked.
  if (roster != tVsMgr().playRoster) Lobby::AskToChangeRoster({this, &TurnVersusMainUI::OnApplyPlayRoster});
}

void TurnVersusMainUI::OnApplyPlayRoster() {
  tVsMgr().ApplyPlayRoster(GetChangeRoster(tVsMgr().playRoster));
  // Reads playRoster back from the manager, so it must follow ApplyPlayRoster.
  SetRoaster();
}
