/*
 * Shows the fielding team's formation on a main button and lets the user pick another from a list.
 * Entering PitchAndSteal fills the list and then marks the current entry; other states close the
 * list and lock the button. A click stores the automatic setting if it changed, then goes through
 * ApplyItem, the same path that a new pitch takes. The formation itself belongs to the defense
 * team and is changed through gameInterface.
 */
#include "match/presentation/controls/fielding/GameFormShiftUI.h"

#include "app/frame/GameSetting.h"
#include "engine/ui/Button.h"
#include "match/core/DataManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "match/fielding/tables/DefenseFormationTBL.h"
#include "match/presentation/controls/fielding/GameFormShiftItem.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameFormShiftUI)

static int StadiumID() { return Match::Instance::dataMgr->setInfo.stadiumID; }

void GameFormShiftUI::Describe(Fields& f) {
  FIELDS(mainButton, object_List, shiftItems);
  METHOD(OnClickButton);
  METHOD(OnCloseList);
}

void GameFormShiftUI::Init() {
  // Only the main button is redrawn on this event; the list keeps its marks until ApplyItem runs
  // again.
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnRefreshFormShift, this, &GameFormShiftUI::ApplyMainButton);
  for (const Ref<GameFormShiftItem>& item : shiftItems) item->onClickItem = {this, &GameFormShiftUI::OnClickItem};
}

bool GameFormShiftUI::IsShownIn(StateType state) const {
  return IsBetween(state, StateType::PitchAndSteal, StateType::ControlEnd) && !gameMgr().isHomerun();
}

// The setting counts only while the user's team is in the field, so the opponent's formation is
// not shown as the user's automatic choice.
bool GameFormShiftUI::isAuto() { return gameMgr().defenseTeam->isMyTeam() && GameSetting::IsPlayOptionAutoDefShift; }

void GameFormShiftUI::Apply() {
  if (gameMgr().GetGameState() != StateType::PitchAndSteal) {
    OnCloseList();
    return mainButton.button_Object->SetEnabled(false);
  }
  ApplyList();
  ApplyItem(gameMgr().defenseTeam->defenseForm.formationId);
}

void GameFormShiftUI::ApplyMainButton() {
  constexpr StringId kTheirDefense{910122}, kAutoShift{910067}, kYourShift{910068};
  const Match::GameManager& match = gameMgr();
  const Match::Team& defense = *match.defenseTeam;
  // If the stadium has no formation with this ID, the button keeps its last name and icon.
  if (auto* formation = DefenseFormationTBL::GetFormationData_ByGroupID(StadiumID(), defense.defenseForm.formationId)) {
    UIUtil::SetLabel(mainButton.label_FormName, StringId{formation->formNameID});
    mainButton.sprite_Icon->spriteName = formation->mapIcon;
  }
  UIUtil::SetLabel(mainButton.label_GroupName, match.attackTeam->isMyTeam() ? kTheirDefense
                                               : isAuto()                   ? kAutoShift
                                                                            : kYourShift);
  UIUtil::SetActive(mainButton.sprite_NameBG_A, isAuto());
  UIUtil::SetActive(mainButton.sprite_NameBG_N, !isAuto());
  UIUtil::SetActive(mainButton.sprite_Button, defense.isMyTeam());
  mainButton.button_Object->SetEnabled(defense.isMyTeam() && match.GetGameState() == StateType::PitchAndSteal);
}

void GameFormShiftUI::ApplyList() {
  auto formations = DefenseFormationTBL::GetDataList_ByStadium(StadiumID());
  // Entries are matched to formations by position, so the sort decides what each one shows. Equal
  // order numbers keep their order from the table.
  std::ranges::stable_sort(formations, {}, &FormationData::orderNo);
  // The first formation cannot be chosen: the fielders take it while the runners trot home after a home run. So the
  // first entry of the list is the automatic choice instead.
  shiftItems.front()->SetDefault();
  for (int i = 1; i < Count(shiftItems); ++i) {
    // Entry i takes formation i, and position 0 is skipped. With order numbers 0, 1 and 2, entries
    // 1 and 2 are filled and later ones are hidden. A negative order number also hides its entry.
    const FormationData* formation = AtOrEmpty(formations, i);
    shiftItems[i]->SetFormation(formation && formation->orderNo >= 0 ? formation : nullptr);
  }
}

void GameFormShiftUI::OnClickItem(int formID) {
  bool wantsAuto = formID == GameFormShiftItem::kAutomatic;
  // The setting must be right before ApplyItem, which asks isAuto, and it is written only when it
  // differs.
  if (wantsAuto != GameSetting::IsPlayOptionAutoDefShift)
    GameSetting::UpdateSetting(SettingType::PlayOptionAutoDefShift, wantsAuto);
  ApplyItem(formID);
}

void GameFormShiftUI::ApplyItem(int formID) {
  for (const Ref<GameFormShiftItem>& item : shiftItems) {
    // In automatic mode the first entry stays selected, whatever formation the fielders have
    // taken.
    item->SetSelected(item->formID == (isAuto() ? GameFormShiftItem::kAutomatic : formID));
    item->SetAuto(isAuto());
  }
  // Passes the ID on as it came, so a click on the first entry sends kAutomatic. The opponent's
  // formation is never switched from here.
  if (gameMgr().defenseTeam->isMyTeam()) gameMgr().gameInterface.OnSwitchDefenseFormation(formID);
  ApplyMainButton();
  OnCloseList();
}
