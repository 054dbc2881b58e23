/*
 * Builds a card for each level and keeps the selection, the scroll position and the owner in step.
 * A click or an arrow goes through MoveTo, which selects a card and then scrolls to it; the end of
 * a scroll leads to OnFinishedScrollCenter, which selects the card in the middle. Both meet in
 * Select, which reports the level. onSelectLevel has to be set before Apply, since Apply already
 * selects a card.
 */
#include "modes/season/create/SeasonLevelSelectUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/Roster.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/services/Preferences.h"
#include "engine/ui/Button.h"
#include "engine/ui/CenterOnChild.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/CreateInfo.h"
#include "modes/season/create/SeasonLevelSelectListItem.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "team/roster/RosterUtility.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonLevelSelectUI)

using namespace Season::Captions;

static constexpr char kLastLevel[] = "SeasonLastLevel";

void SeasonLevelSelectUI::Describe(Fields& f) {
  FIELDS(label_SeasonTitle, label_Locked, button_Prev, button_Next, uiScrollView, unit_TeamPowerUI);
  METHOD(OnFinishedScrollCenter);
  METHOD(OnClickPrev);
  METHOD(OnClickNext);
}

void SeasonLevelSelectUI::Apply(const Season::CreateInfo& info) {
  uiScrollView->RemoveAll();
  lstItem.clear();
  for (const auto& [key, entry] : info.lstCreateInfo) {
    const SeasonSettingDifficult* row = SeasonSettingDifficultTBL::Find(entry.difficult);
    // A level without a table row gets no card, so positions in lstItem need not match those in
    // lstCreateInfo. SuggestedIndex relies on this when it reads the row unchecked.
    if (!row) continue;
    Ref<SeasonLevelSelectListItem> card = uiScrollView->AddItem<SeasonLevelSelectListItem>();
    card->object().name = Format("SeasonLevelSelectListItem_{0}", entry.difficult);
    card->Apply(entry, *row);
    // The count is taken before the card is pushed, so it is the index that this card is about to
    // get.
    card->onClick = {this, [this, index = Count(lstItem)] { MoveTo(index); }};
    lstItem.push_back(card);
  }
  unit_TeamPowerUI->SetTeamPowerInfo(Roster::defRosterNo, true);
  if (lstItem.empty()) return;
  Select(SuggestedIndex(info));
  uiScrollView->Reposition();
  uiScrollView->gridObject()->Get<CenterOnChild>()->CenterOn(lstItem[selected]->object(), true);
}

void SeasonLevelSelectUI::RememberLevel(int level) { Preferences::SetInt(kLastLevel, level); }

int SeasonLevelSelectUI::SuggestedIndex(const Season::CreateInfo& info) const {
  int wanted = info.isNewSeasonOpen ? info.btNewSeasonLevel : Preferences::GetInt(kLastLevel);
  int teamPower = Manage::Utility::GetTeamPower(Roster::defRosterNo, true), suggested = 0;
  for (int index = 0; index < Count(lstItem); ++index) {
    const SeasonLevelSelectListItem& card = *lstItem[index];
    if (!card.isOpen) continue;
    // An open card of the wanted level wins at once. Otherwise the last open card within the
    // team's power is kept: with recommended powers of 50, 70 and 90 and a team power of 75, that
    // is index 1. If none fits, the result is 0.
    if (card.level == wanted) return index;
    if (SeasonSettingDifficultTBL::Find(card.level)->recommendTeamPower <= teamPower) suggested = index;
  }
  return suggested;
}

void SeasonLevelSelectUI::Select(int index) {
  selected = index;
  for (int i = 0; i < Count(lstItem); ++i) lstItem[i]->SetSelect(i == selected);
  button_Prev->SetEnabled(selected > 0);
  button_Next->SetEnabled(selected + 1 < Count(lstItem));

  const SeasonLevelSelectListItem& card = *At(lstItem, selected);
  UIUtil::SetLabel(label_SeasonTitle, Format("{0} ({1})", LevelName(card.level), LevelLength(card.level)));
  UIUtil::SetActive(label_Locked, !card.isOpen);
  onSelectLevel(card.level, card.isOpen);
}

void SeasonLevelSelectUI::MoveTo(int index) {
  // At either end an arrow would ask for -1 or Count(lstItem), which is ignored here.
  if (!HasIndex(lstItem, index)) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Select(index);
  uiScrollView->gridObject()->Get<CenterOnChild>()->CenterOn(lstItem[index]->object());
}

void SeasonLevelSelectUI::OnFinishedScrollCenter() {
  Ref<Object> middle = uiScrollView->gridObject()->Get<CenterOnChild>()->centeredObject();
  for (int i = 0; i < Count(lstItem); ++i) {
    // The card that is already selected is skipped, so a scroll begun by MoveTo doesn't report its
    // level a second time.
    if (i != selected && &lstItem[i]->object() == middle.get()) Select(i);
  }
}
