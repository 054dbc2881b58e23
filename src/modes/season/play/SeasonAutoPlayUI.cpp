/*
 * Keeps a single bar under `UI::AutoPlayUI` and reaches it through static calls, so callers need
 * no reference to it. `Active` stores the callback and fills the label through `Refresh`. The
 * button and `Shuts` both run that callback, and `Break` takes the bar away.
 */
#include "modes/season/play/SeasonAutoPlayUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonAutoPlayUI", SeasonAutoPlayUI)

bool SeasonAutoPlayUI::Active(int curPlayCount, int maxPlayCount, Callback<> onBreakEvent) {
  auto bar =
      MainUI::ActiveUI<SeasonAutoPlayUI>(UI::AutoPlayUI, "Season/SeasonAutoPlayUI", /*active*/ true, /*staticUI*/ true);
  if (bar) bar->onBreakEvent = std::move(onBreakEvent);
  // `Refresh` looks the bar up again, so the result is false if the bar is not on show.
  return Refresh(curPlayCount, maxPlayCount);
}

bool SeasonAutoPlayUI::Refresh(int curPlayCount, int maxPlayCount) {
  constexpr StringId kAutoPlayOf{911175};
  if (!MainUI::IsActiveUI(UI::AutoPlayUI)) return false;
  UIUtil::SetLabel(MainUI::GetUI<SeasonAutoPlayUI>(UI::AutoPlayUI)->label_PlayCount,
                   Manage::Utility::GetStringFormat(kAutoPlayOf, curPlayCount, maxPlayCount));
  return true;
}

void SeasonAutoPlayUI::Break() { MainUI::InactiveUI(UI::AutoPlayUI); }

void SeasonAutoPlayUI::Describe(Fields& f) {
  FIELDS(label_PlayCount, block_object);
  METHOD(OnBreak);
}

bool SeasonAutoPlayUI::Shuts() {
  OnBreak();
  return true;
}

// During a match nothing blocks the screen, so that the user can reach its controls.
void SeasonAutoPlayUI::OnUpdate() { block_object->SetActive(AppScene::sceneType() != SceneType::GamePlayScene); }

void SeasonAutoPlayUI::OnBreak() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  // The callback is moved out of the member before it runs, because it can lead back to `Break`
  // and so close this bar during the call.
  std::exchange(onBreakEvent, {})();
}
