/*
 * Lists the completed badges that fit one slot of a roster, and swaps the chosen one in for the
 * worn one. A tap on a list item stores the selection in `TeamAbilityManager`, and `Refresh`
 * compares it with the roster to fill the two slots and set the button. `OnClickChange` sends the
 * request and starts the equip clip; `OnEquipClipEnd` then drops the selection and plays the reset
 * clip. While a clip runs, the button is off and the box can't be closed.
 */
#include "team/badges/slots/TeamAbilityEquipBoxUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/Roster.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ClipPlayer.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/WrapContent.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/slots/TeamAbilityUI.h"
#include "team/badges/tree/TeamAbilityItem.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/RosterUtility.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityEquipBoxUI", TeamAbilityEquipBoxUI)

namespace {

constexpr std::string_view kEquipClip = "Eff_Badge_USE_On", kResetClip = "Eff_Badge_USE_Reset";

// Null when no badge is selected. Asked anew each time, since taps and clip ends change the
// selection.
const TeamAbilityData* Chosen() {
  const TeamAbilityInfo* info = TeamAbilityManager::Inst().selectInfo();
  return info ? &info->data() : nullptr;
}

}  // namespace

void TeamAbilityEquipBoxUI::Open(const Ptr<Roster>& roster, Shape equipType, const BadgeRequests& requests) {
  if (!roster) return;
  auto box = MainUI::ActiveUI<TeamAbilityEquipBoxUI>(UI::TeamAbilityEquipBoxUI,
                                                     "TeamManage/TeamAbility/TeamAbilityEquipBoxUI");
  if (!box) return;
  if (Chosen() && roster->IsInTeamAbilityIDs(Chosen()->uID)) TeamAbilityManager::Inst().ClearSelection();
  // The roster and shape have to be in place before `OnFilter`, whose `Refresh` reads both.
  box->requests = requests;
  box->roster = roster;
  box->equipType = equipType;
  if (Manage::Utility::isRosterAdd())
    UIUtil::SetLabel(box->label_Roster, RosterSelectListItem::GetRosterName(roster->rosterNo));
  box->animation_Info->JumpToEnd(kResetClip);
  // The filter from the last time the box was used still applies; this call also closes the filter
  // panel and scrolls to the top.
  box->OnFilter(box->filterType);
}

void TeamAbilityEquipBoxUI::RefreshIfOpen() {
  auto box = MainUI::GetUI<TeamAbilityEquipBoxUI>(UI::TeamAbilityEquipBoxUI);
  if (box && box->isActive()) box->Refresh();
}

void TeamAbilityEquipBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(animation_Info, equip_TeamAbility, select_TeamAbility, scrollView, grid, go_Filter, go_Empty, label_Filter,
         label_Roster, button_Ok, toggle_Circle, toggle_Square, toggle_Pentagon);
  METHOD(OnClickChange);
  METHOD(OnEquipClipEnd);
  f("OnToggleCircle", this, [this] { SetTeamAbilityType(Shape::Circle); });
  f("OnToggleSquare", this, [this] { SetTeamAbilityType(Shape::Square); });
  // This toggle stands for the hexagon slot, the third shape.
  f("OnTogglePantagon", this, [this] { SetTeamAbilityType(Shape::Hexagon); });
  f("OnOpenFilter", this, [this] { go_Filter->SetActive(true); });
  f("OnCloseFilter", this, [this] { go_Filter->SetActive(false); });
  f("OnClickFilterAll", this, [this] { OnFilter(FilterType::All); });
  f("OnClickFilterPitcher", this, [this] { OnFilter(FilterType::Pitcher); });
  f("OnClickFilterBatter", this, [this] { OnFilter(FilterType::Batter); });
  f("PlaySound", this, [] { AppSound::PlayUISound(UIEffectSound::MenuSelect); });
}

void TeamAbilityEquipBoxUI::Init() {
  equip_TeamAbility->InitState(TeamAbility::EquipType::Equip);
  select_TeamAbility->InitState(TeamAbility::EquipType::Select);
  grid->onFill = {this, &TeamAbilityEquipBoxUI::FillCell};
}

void TeamAbilityEquipBoxUI::Refresh() {
  // Shapes count from 1 and the array from 0: shape 2 takes index 1, the square toggle.
  if (Ref<Toggle> tab = AtOrEmpty(std::array{toggle_Circle, toggle_Square, toggle_Pentagon}, ToInt(equipType) - 1))
    tab->SetQuietly(true);
  SetList();
  // While the animation moves the selected badge to the place of the worn one, don't redraw the two.
  if (animation_Info->IsPlaying(kEquipClip)) return button_Ok->SetEnabled(false);
  // A badge that the roster already wears counts as no choice, which empties the second slot and
  // turns the button off.
  const TeamAbilityData* chosen = Chosen() && !roster->IsInTeamAbilityIDs(Chosen()->uID) ? Chosen() : nullptr;
  equip_TeamAbility->Apply(TeamAbilityTBL::Find(roster->GetTeamAbilityID(equipType)), equipType);
  select_TeamAbility->Apply(chosen, equipType);
  // The return above covers only the equip clip; this check keeps the button off during the reset
  // clip as well.
  button_Ok->SetEnabled(chosen && !animation_Info->IsPlaying());
}

void TeamAbilityEquipBoxUI::SetList() {
  const TeamAbilityManager& manager = TeamAbilityManager::Inst();
  // Only read when the filter isn't `All`.
  TeamAbilityType side = filterType == FilterType::Pitcher ? TeamAbilityType::Pitcher : TeamAbilityType::Batter;
  lstData = filterType == FilterType::All ? manager.GetCompletedTeamAbility()
                                          : manager.GetCompletedTeamAbilityByPosition(side);
  // Leaves only badges that could change this slot: those of its shape that the roster doesn't
  // wear yet.
  std::erase_if(lstData, [&](const TeamAbilityData* badge) {
    return badge->effCategory != equipType || roster->IsInTeamAbilityIDs(badge->uID);
  });
  // The list has to be final by now, because `FillCell` looks up its badge by index in it.
  grid->SetCount(Count(lstData));
  go_Empty->SetActive(lstData.empty());
}

void TeamAbilityEquipBoxUI::FillCell(Object& cell, int, int index) {
  Ref<TeamAbilityItem> item = cell.Get<TeamAbilityItem>();
  // The item has set the selection before this runs. During a clip the redraw is left out, so that
  // the slots don't change under the animation.
  item->onClick = {this, [this] {
                     if (!animation_Info->IsPlaying()) Refresh();
                   }};
  item->Apply(At(lstData, index));
}

void TeamAbilityEquipBoxUI::SetTeamAbilityType(Shape shape) {
  // `std::exchange` returns the old shape. Tapping the current tab keeps the selection, while
  // another shape drops it, since that badge wouldn't fit the new slot.
  if (std::exchange(equipType, shape) != shape) TeamAbilityManager::Inst().ClearSelection();
  OnFilter(filterType);
}

void TeamAbilityEquipBoxUI::OnFilter(FilterType filter) {
  // In the order of `FilterType`, so `Pitcher`, at index 1, gets 940234. A new filter needs its
  // caption at the same index.
  constexpr std::array kCaptions{940233, 940234, 940235};
  filterType = filter;
  go_Filter->SetActive(false);
  UIUtil::SetLabel(label_Filter, StringId{At(kCaptions, filter)});
  Refresh();
  // Done here and not in `Refresh`, so that tapping a badge far down the list doesn't throw the
  // user back to the top.
  scrollView->ResetPosition();
}

void TeamAbilityEquipBoxUI::OnClickChange() {
  if (!Chosen()) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  requests.onClickTeamAbilityRegist(roster, *Chosen());
  AppSound::PlayUISound(UIEffectSound::TeamAbility_Equip);
  // The selection normally lasts until `OnEquipClipEnd`. If the clip can't start, no end will
  // follow, so it is cleared at once.
  if (!animation_Info->Play(kEquipClip)) TeamAbilityManager::Inst().ClearSelection();
  Refresh();
}

void TeamAbilityEquipBoxUI::OnEquipClipEnd() {
  TeamAbilityManager::Inst().ClearSelection();
  // Only the equip clip leads on to the reset clip. Without this check, the end of the reset clip
  // would start it again.
  if (animation_Info->clipName() == kEquipClip) animation_Info->Play(kResetClip);
  Refresh();
}

void TeamAbilityEquipBoxUI::OnClose() {
  if (animation_Info->IsPlaying()) return;
  AppSound::PlayUISound(UIEffectSound::Cancel);
  TeamAbilityManager::Inst().ClearSelection();
  SetActive(false);
  // Comes after the box is hidden, so that the screen's `RefreshIfOpen` passes over it.
  requests.onRefresh();
}
