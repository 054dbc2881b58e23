#include "economy/items/pieces/widgets/PlayerPieceChangeUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/items/pieces/PlayerPieceUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/TextInput.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerPieceChangeUI)

void PlayerPieceChangeUI::Describe(Fields& f) {
  FIELDS(texture_Icon, label_Title, label_Count, progress_Count, input_Count, btn_Left, btn_Right);
  METHOD(OnClickLeft);
  METHOD(OnClickRight);
  METHOD(OnLongPressLeft);
  METHOD(OnLongPressRight);
  METHOD(OnRelese);
  METHOD(OnClickChange);
}

void PlayerPieceChangeUI::Apply(PieceGrade newGrade, int inserted, int needed, int userPiece) {
  grade = newGrade;
  curCount = inserted;
  maxCount = needed;
  maxInputCount = std::clamp(needed - inserted, 0, std::max(userPiece, 0));
  selectCount = 0;
  OnRelese();
  PlayerPieceUtility::ShowIcon(texture_Icon, grade);
  Refresh();
}

void PlayerPieceChangeUI::Refresh() {
  constexpr int kOfWithChoice = 928075;
  const UIColor kOpen("FFFFFF"), kFull("12D480"), kNotNeeded("8C9BB8");
  int count = curCount + selectCount;
  btn_Left->SetEnabled(selectCount > 0);
  btn_Right->SetEnabled(selectCount < maxInputCount);
  input_Count->SetQuietly(std::to_string(selectCount));
  UIUtil::SetLabel(label_Title, PlayerPieceUtility::GetNameStringID(grade),
                   maxCount == 0      ? kNotNeeded
                   : count < maxCount ? kOpen
                                      : kFull);
  UIUtil::SetLabel(label_Count, selectCount > 0 ? Manage::Utility::GetStringFormat(kOfWithChoice, count, maxCount)
                                                : PlayerPieceUtility::OfNeeded(count, maxCount));
  progress_Count->SetQuietly(maxCount > 0 ? float(count) / maxCount : 0);
  changeUseCount(grade, selectCount);
}

void PlayerPieceChangeUI::Step(int change) {
  int count = std::clamp(selectCount + change, 0, maxInputCount);
  if (std::exchange(selectCount, count) != count) Refresh();
}

void PlayerPieceChangeUI::OnClickLeft() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Step(-1);
}

void PlayerPieceChangeUI::OnClickRight() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Step(1);
}

Routine PlayerPieceChangeUI::Hold(int step) {
  constexpr float kDelay = 0.5f;
  while (true) {
    co_await RealSeconds{kDelay};
    Step(step);
  }
}

void PlayerPieceChangeUI::OnClickChange() {
  const std::string& typed = input_Count->value();
  int count = typed.empty() ? 0 : TryParseInt(typed).value_or(selectCount);
  // Whatever is not possible means as many as possible.
  selectCount = count < 0 || count > maxInputCount ? maxInputCount : count;
  Refresh();
}
