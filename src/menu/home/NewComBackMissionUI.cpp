/*
 * Builds the mission board from `newDailyData` and the table's rows, and links it to whatever
 * should follow through the static `endAction`. That action runs when the board closes, or at once
 * if the board has no reason to open; following a mission drops it. After a reward, `Refresh`
 * rebuilds the cards and plays the effect on the finished one, whose `onClearEnd` then makes the
 * board glide to the current step.
 */
#include "menu/home/NewComBackMissionUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/text/TextUtility.h"
#include "crafting/monster/MonsterManager.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "menu/home/NewComebackMissionItemUI.h"
#include "social/attendance/AttendanceMessages.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/daily/MissionNewPlayerTBL.h"

static constexpr const char* kLayout = "BoxUI/DailyCheckBox/NewComBackMissionBoxUI";

TEMPLATE("BoxUI/DailyCheckBox/NewComBackMissionBoxUI", NewComBackMissionUI)

/// Tells the server that the user has seen the screens that open at the day's first login.
static void TellFirstLogin() {
  if (!UserBase::Inst().isFirstLogin) return;
  Net::GProtocol::OnSend_N_DAILY_FIRST_LOGIN();
  // Uses up the monster popup's turn: `MainMenuSceneUI::UpdateMonsterPopup` returns at once when
  // this is set.
  MonsterManager::Inst().monsterEventPopUp.isActive = true;
}

void NewComBackMissionUI::Open() {
  if (auto board = MainUI::ActiveUI<NewComBackMissionUI>(UI::NewCombackUserBox, kLayout)) board->Apply();
}

void NewComBackMissionUI::OpenAfterGuide() {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  if (programme.CheckNewDailyPopupUI() && programme.endDate() > TimeSpan()) return Open();
  TellFirstLogin();
  // Empties `endAction` before running it, so it runs once and may itself set a new one without
  // that being wiped.
  std::exchange(endAction, {})();
}

void NewComBackMissionUI::Refresh() {
  if (!MainUI::IsActiveUI(UI::NewCombackUserBox)) return;
  auto board = MainUI::GetUI<NewComBackMissionUI>(UI::NewCombackUserBox);
  // Must come before `PlayClear`, since it replaces the cards and `Apply` switches the effect off.
  board->ShowCards();
  // `mission_Current` has already moved on, and steps count from 1 but cards from 0. After the
  // reward for step 3 it is 4, and index 2 is the card of step 3. A current step of 1 gives -1,
  // which the next line rejects.
  int rewarded = UserBase::Inst().newDailyData.mission_Current - 2;
  if (HasIndex(board->lst_Mission, rewarded)) board->lst_Mission[rewarded]->PlayClear();
}

void NewComBackMissionUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(boxFrameUI, label_ExpireTime, sv, grid, go_MissionPrefab);
}

void NewComBackMissionUI::Init() { goPool_Mission = GameObjectPool::MakeComponent(object(), go_MissionPrefab, 7, 1); }

void NewComBackMissionUI::Apply() {
  constexpr StringId kNewUser{936079}, kReturningUser{936080};
  boxFrameUI->SetTitleString(UserBase::Inst().newDailyData.isNewUser() ? kNewUser : kReturningUser);
  TellFirstLogin();
  ShowCards();
  ScrollToCurrent(false);
}

void NewComBackMissionUI::ShowCards() {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  // Returns the old cards to the pool before taking new ones. `lst_Mission` is refilled in row
  // order, which `Refresh` relies on to find a card by its step.
  goPool_Mission->Remove(grid->object());
  lst_Mission.clear();
  for (const auto* row :
       MissionNewPlayerTBL::GetTeamData(programme.userCase, UserBase::Inst().TeamNo(), programme.term)) {
    auto card = goPool_Mission->AddChild(grid->object())->Get<NewComebackMissionItemUI>();
    card->Apply(*row);
    // The tap comes long after this loop, so the lambda holds what `Keep` returns and not the bare
    // `row`.
    card->onClickMove = {this, [this, kept = MissionNewPlayerTBL::Keep(row)] { OnClickMove(*kept); }};
    card->onClearEnd = {this, [this] { ScrollToCurrent(true); }};
    lst_Mission.push_back(card);
  }
}

void NewComBackMissionUI::ScrollToCurrent(bool glides) {
  int step = UserBase::Inst().newDailyData.mission_Current;
  float cell = grid->cellWidth + grid->object().box.gap;
  // Puts the middle of the current card in the middle of the view. With cards 200 wide, a gap of
  // 10 and a view of 600, step 3 gives 210 * 2 + (200 - 600) / 2 = 220: the card spans 420 to 620,
  // and both centres lie at 520.
  Vec2 offset{cell * (step - 1) + (grid->cellWidth - sv->viewSize().x) / 2, 0};
  glides ? sv->ScrollTo(offset) : sv->SetOffset(offset);
}

void NewComBackMissionUI::OnClickMove(const MissionNewPlayerData& mission) {
  constexpr std::pair kAttendance{130, 0};
  // The user goes to their mission, so `endAction` must not open anything over it.
  endAction = {};
  if (std::pair(mission.link_Type, mission.link_SubType) != kAttendance)
    return AppMove::Action(mission.link_Type, mission.link_SubType);
  // Attendance is not reached through `AppMove`: the board asks the server for it and hides
  // itself.
  Net::GProtocol::OnSend_R_ATTENDANCE_INFO();
  SetActive(false);
}

void NewComBackMissionUI::OnClose() {
  PopupUI::OnClose();
  // Runs after the base class has closed the popup, so that the action can open the next screen.
  std::exchange(endAction, {})();
}

// Starts each time the board is enabled. Running out of time closes the board just as the user
// would, so `endAction` still runs; with no time left at the start, that happens at once.
Routine NewComBackMissionUI::CountDown() {
  const NewDailyData& programme = UserBase::Inst().newDailyData;
  while (programme.endDate() > TimeSpan()) {
    UIUtil::SetLabel(label_ExpireTime, Manage::Utility::GetRemainTimeText(programme.endDate()));
    co_await RealSeconds{1};
  }
  OnClose();
}
