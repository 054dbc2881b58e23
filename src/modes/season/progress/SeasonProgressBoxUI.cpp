/*
 * Fills all four pages on opening and afterwards only switches which one is visible. SetState does
 * the switching, while toggleState remembers the page last picked through Choose, so that a no on
 * the give-up page can lead back to it.
 */
#include "modes/season/progress/SeasonProgressBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/progress/SeasonActionPointInfoUI.h"
#include "modes/season/progress/SeasonInitUI.h"
#include "modes/season/progress/SeasonProgressRankUI.h"
#include "modes/season/progress/SeasonScheduleUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonProgressBoxUI/SeasonProgressBoxUI", SeasonProgressBoxUI)

Ref<SeasonProgressBoxUI> SeasonProgressBoxUI::Open(Type type) {
  auto box =
      MainUI::ActiveUI<SeasonProgressBoxUI>(UI::SeasonProgressBoxUI, "Season/SeasonProgressBoxUI/SeasonProgressBoxUI");
  if (box) box->Apply(type);
  return box;
}

void SeasonProgressBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(toggle, RankUI, scheduleUI, ActionPointUI, initUI);
  METHOD(OnRank);
  METHOD(OnSchedule);
  METHOD(OnActionPoint);
  METHOD(OnSeasonExit);
}

void SeasonProgressBoxUI::Init() {
  // The lambda reads onSeasonExit when it runs, so the owner may set that callback after Init.
  initUI->onSeasonInit = {this, [this] { onSeasonExit(); }};
  initUI->onCancel = {this, [this] { SetState(toggleState); }};
}

void SeasonProgressBoxUI::Apply(Type type) {
  const SeasonInfo& season = SeasonManager::Inst().seasonInfo;
  RankUI->Apply();
  scheduleUI->Apply();
  ActionPointUI->Apply(season);
  initUI->Apply(season);
  SetState(type);
}

void SeasonProgressBoxUI::SetState(Type type) {
  // The toggle is set here too, because opening and cancelling change the page without a press.
  // The toggles must stand in the order of Type.
  At(toggle, ToInt(type))->Set(true);
  UIUtil::SetActive(RankUI, type == Type::Rank);
  UIUtil::SetActive(scheduleUI, type == Type::Schedule);
  UIUtil::SetActive(ActionPointUI, type == Type::ActionPoint);
  UIUtil::SetActive(initUI, type == Type::SeasonInit);
}

void SeasonProgressBoxUI::Choose(Type type) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetState(toggleState = type);
}

void SeasonProgressBoxUI::OnSeasonExit() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Leaves toggleState alone; storing SeasonInit there would make a cancel return to this same
  // page.
  SetState(Type::SeasonInit);
}
