/*
 * Decides when the guide to pitching opens by itself, and turns its pages. A failed release is
 * noted on entering `ThrowWait`, and the next `PitchAndSteal` uses up that note and opens the
 * pages. A count in the settings limits how often this happens, and a stored preference can keep
 * the pages closed.
 */
#include "match/presentation/controls/pitching/GameFailTutorialUI.h"

#include "app/frame/GameSetting.h"
#include "engine/layout/Template.h"
#include "engine/services/Preferences.h"
#include "match/core/GameManager.h"
#include "match/presentation/tables/SeasonGuideTables.h"
#include "match/presentation/tables/TutorialPitchingGuideTBL.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameFailTutorialUI)

static constexpr std::string_view kPreference = "InGame_PitchingGuide";

// Without a stored value the guide counts as switched on.
static bool isPitchingGuide() { return Preferences::GetInt(kPreference, 1) > 0; }

void GameFailTutorialUI::Describe(Fields& f) {
  FIELDS(label_CurPage, label_MaxPage, label_Text, uiGrid, sprite_Disable, sprite_Pitch, eff_Pitching);
  METHOD(OnClickLeft);
  METHOD(OnClickRight);
  METHOD(OnClickOk);
  METHOD(OnClickDisable);
}

bool GameFailTutorialUI::IsExplanationDue() const {
  const Match::GameManager& match = gameMgr();
  const SeasonPitchingGuideData* guide = SeasonPitchingGuideTBL::OfRunningMatch();
  // With a `displayCount` of 3, the counts 0, 1 and 2 pass and 3 does not.
  return guide && guide->isDisplay && GameSetting::failTutorialCount < guide->displayCount && match.isLocalGame() &&
         match.isManualGame() && match.gameInfo.pitch.pitchRelease == Match::PitchRelease::Fail;
}

void GameFailTutorialUI::OnEnter(StateType state) {
  if (state == StateType::ThrowWait) isShow = IsExplanationDue();
  // The exchange clears the note while reading it, so one late release opens the guide at most
  // once. In other states it is not reached, and the note survives.
  bool isDue = state == StateType::PitchAndSteal && std::exchange(isShow, false);
  if (isDue) GameSetting::UpdateSetting(SettingType::FailTutorialCount, GameSetting::failTutorialCount + 1);
  SetActive(isDue && isPitchingGuide());
  if (isActive()) Apply();
}

void GameFailTutorialUI::Apply() {
  // Adds only the dots that are missing, since `OnClickDisable` comes through here again. This
  // must precede `TurnTo`, which takes the number of pages from the dots.
  while (uiGrid->childCount() < TutorialPitchingGuideTBL::GetMaxCount()) {
    Instantiate(LoadTemplate("GamePlay/Item/PageUI"), uiGrid);
  }
  TurnTo(curPage);
  sprite_Disable->color = isPitchingGuide() ? CustomColor::Color_09 : CustomColor::Color_20;
}

void GameFailTutorialUI::TurnTo(int page) {
  constexpr float kOtherDots = 0.5f;
  int maxPage = uiGrid->childCount();
  // Pages count from 1. Going left from page 1 asks for page 0, which is ignored, so the buttons
  // need no check of their own.
  if (page < 1 || page > maxPage) return;
  curPage = page;
  UIUtil::SetLabel(label_CurPage, std::to_string(page));
  UIUtil::SetLabel(label_MaxPage, std::to_string(maxPage));
  for (int dot = 1; dot <= maxPage; ++dot)
    UIUtil::SetAlpha(uiGrid->Child(dot - 1)->Get<Sprite>(), dot == page ? 1 : kOtherDots);

  const TutorialPitchingGuideData* row = TutorialPitchingGuideTBL::GetData(page);
  if (!row) return;
  UIUtil::SetLabel(label_Text, StringId{row->stringID});
  for (const auto* byKind : {&sprite_Pitch, &eff_Pitching}) {
    for (int kind = 0; const Ref<Object>& shown : *byKind) shown->SetActive(kind++ == ToInt(row->tutorialType));
  }
}

void GameFailTutorialUI::OnClickOk() {
  curPage = 1;
  SetActive(false);
}

bool GameFailTutorialUI::Shuts() {
  OnClickOk();
  return true;
}

void GameFailTutorialUI::OnClickDisable() {
  Preferences::SetInt(kPreference, !isPitchingGuide());
  Apply();
}
