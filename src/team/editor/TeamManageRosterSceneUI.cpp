/*
 * Draws the roster editor from a SetInfo and passes clicks on through callbacks that the owner
 * sets. Describe ties the named objects and events to members, Init registers the step panels and
 * starts in the Wait step, and Adjust repaints the screen from the editing state. That state is
 * only read here, so a click on a view or the DH toggle takes lasting effect when Adjust is called
 * with the changed SetInfo. The sort and filter marks are switched here directly, on click and on
 * close.
 */
#include "team/editor/TeamManageRosterSceneUI.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/roster/ManagePlayerLimitTBL.h"
#include "ui/controls/ToolTip.h"
#include "ui/screens/UIUtil.h"
#include "user/EVENT_INFO.h"

TEMPLATE("TeamManage/TeamManageRosterSceneUI", TeamManageRosterSceneUI)

using namespace TeamManage;
using Manage::Utility::GetString;

void TeamManageRosterSceneUI::Describe(Fields& f) {
  FIELDS(uiLineupGroup, uiInvenGroup, uiStaffInvenGroup, uiChoiceBox, uiWaitStep, uiSelectStep, uiChangeStep,
         uiChangeStaffStep, toggle_Pitcher, toggle_Batter, toggle_DH, goPitcherToolTip, sprite_Player, sprite_Staff,
         sprite_SortSelectBG, sprite_FilterSelectBG, go_Event, label_LimitCount, toolTip_Event);

  auto button = [&](const char* name, auto action) {
    // The handler keeps its own copy of `action`, because both `action` and this helper are gone
    // once Describe returns.
    f(name, this, [action] {
      AppSound::PlayUISound(UIEffectSound::MenuSelect);
      action();
    });
  };
  button("OnClickPitcher", [this] { onChangeLineupType(LineupType::Pitcher); });
  button("OnClickBatter", [this] { onChangeLineupType(LineupType::Batter); });
  button("OnChangeDH", [this] { onChangeDH(toggle_DH->value()); });
  button("OnClickSort", [this] {
    sprite_SortSelectBG->SetActive(true);
    onClickSort();
  });
  button("OnClickFilter", [this] {
    sprite_FilterSelectBG->SetActive(true);
    onClickFilter();
  });
  button("OnClickPreview", [this] { onPreview(); });
  button("OnClickAutoLineup", [this] { onAutoLineup(); });
  // Registered without the `button` helper, so this click does not play the menu sound here.
  f("OnClickSwap", this, [this] { onClickSwap(); });
}

void TeamManageRosterSceneUI::Init() {
  uiInvenGroup->Init();
  uiStaffInvenGroup->Init();
  uiChoiceBox->onCloseEvent = {this, &TeamManageRosterSceneUI::OnSortFilterCloseEvent};
  // Every panel is registered before the first ChangeState. Adjust casts the current one to
  // RosterStepUI, so a panel added here must derive from it.
  stateMgr.Add(StepType::Wait, *uiWaitStep);
  stateMgr.Add(StepType::Select, *uiSelectStep);
  stateMgr.Add(StepType::Change, *uiChangeStep);
  stateMgr.Add(StepType::Staff, *uiChangeStaffStep);
  stateMgr.ChangeState(StepType::Wait, true);
  SetSkillEvent();
}

void TeamManageRosterSceneUI::OnSortFilterCloseEvent() {
  // One box serves both buttons, so closing it clears both marks without asking which button
  // opened it.
  sprite_SortSelectBG->SetActive(false);
  sprite_FilterSelectBG->SetActive(false);
}

void TeamManageRosterSceneUI::SetSkillEvent() {
  constexpr StringId kSkillSale{926015};
  using namespace Net::EVENT_INFO;
  // The event's value is the index: 2 picks 926013, while 0 picks the zero entry and adds no text.
  constexpr std::array kBetterOdds{0, 926012, 926013, 926014};
  std::string text;
  if (int odds = AtOrEmpty(kBetterOdds, Get_SkillEventValue(SkillEventType::E_EVENT_SKILL_PER)))
    text = GetString(odds) + "\n";
  if (Get_SkillEventValue(SkillEventType::E_EVENT_SKILL_REGRANT_COST) >= 1) text += GetString(kSkillSale);
  go_Event->SetActive(!text.empty());
  if (!text.empty()) toolTip_Event->SetString(text);
}

void TeamManageRosterSceneUI::Adjust(const SetInfo& setInfo) {
  SetTopGroupUI(setInfo);
  SetLimitCount(setInfo);
  uiLineupGroup->Apply(setInfo, setInfo.lineup());
  SetInvenGroup(setInfo);
  // The step has to change before currentObject() is read, or the data would go to the panel of
  // the previous step.
  stateMgr.ChangeState(setInfo.stepType);
  stateMgr.currentObject().As<RosterStepUI>()->Apply(setInfo);
}

void TeamManageRosterSceneUI::SetTopGroupUI(const SetInfo& setInfo) {
  toggle_Pitcher->SetQuietly(setInfo.isPitcherType());
  toggle_Batter->SetQuietly(setInfo.lineupType() == LineupType::Batter);
  toggle_DH->SetQuietly(setInfo.isDH());
  UIUtil::SetActive(toggle_DH, Config::isWithoutDH && setInfo.lineupKind() != LineupKind::Pitcher &&
                                   setInfo.lineupType() != LineupType::Manager_Coach);
  goPitcherToolTip->SetActive(setInfo.isPitcherType());
}

void TeamManageRosterSceneUI::SetInvenGroup(const SetInfo& setInfo) {
  bool isPlayer = setInfo.isPlayer();
  SetSwapSprite(isPlayer);
  uiInvenGroup->SetActive(isPlayer);
  uiStaffInvenGroup->SetActive(!isPlayer);
  // The player inventory only filters the cards it was given earlier, whereas the staff inventory
  // takes its content from setInfo.
  isPlayer ? uiInvenGroup->RefreshFilter(setInfo) : uiStaffInvenGroup->Apply(setInfo);
}

void TeamManageRosterSceneUI::SetSwapSprite(bool isPlayerLineup) {
  sprite_Player->SetActive(isPlayerLineup);
  sprite_Staff->SetActive(!isPlayerLineup);
}

void TeamManageRosterSceneUI::SetLimitCount(const SetInfo& setInfo) {
  constexpr StringId kCountOfMost{925276};
  LineupKind kind = setInfo.lineupKind();
  // Counts the cards of all limited kinds together, on the side of the roster being shown. The
  // limit for a single kind is checked when a card is exchanged.
  int count =
      std::ranges::count_if(setInfo.roster()->CardsOf(kind), &ManagePlayerLimitTBL::IsLimited, &PlayerBase::cardKind);
  int most = ManagePlayerLimitTBL::GetMaxLimitNumber(kind == LineupKind::Pitcher);
  UIUtil::SetLabel(label_LimitCount, Manage::Utility::GetStringFormat(kCountOfMost, count, most));
}
