/*
 * Fills the single toast and starts two timers: one hides it, the other holds back early taps.
 * Both a late enough tap and the end of the time go through `Hide`, which calls the callback;
 * `Break` bypasses it.
 */
#include "ui/boxes/MessageUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Common/MessageUI", MessageUI)

namespace {

// Seconds until a toast can be tapped away. The tap that caused it must not close it, too.
constexpr float kSkipLock = 0.5f;

}  // namespace

void MessageUI::Active(const Text& message, ToastOptions options) {
  if (!main) return;
  main->SetActive(true);
  main->SetMessage(message);
  main->SetActiveTime(options.activeTime < 0 ? StandardTime() : options.activeTime, options.onEvent, options.isSkip);
  main->SetActiveBlock(options.isActiveBlock);
  main->SetBackground(options.isAlert);
}

void MessageUI::Break() {
  if (main) main->SetActive(false);
}

float MessageUI::StandardTime() {
  // A toast can come before the tables are loaded.
  constexpr float kWithoutTable = 2;
  int milliseconds = GameCommonTBL::GetData(GameCommonData::POPUP_CLOSE_MAX);
  // A table value of 2500 gives 2.5 seconds; 0 or less falls back to 2.
  return milliseconds > 0 ? milliseconds / 1000.f : kWithoutTable;
}

void MessageUI::Describe(Fields& f) {
  FIELDS(label_Message, sprite_Block, sprite_Border_Normal, sprite_Border_Alert);
  METHOD(OnClickClose);
}

// This does not hide the toast. It is false only if the toast cannot be skipped while a message
// box is open.
bool MessageUI::Shuts() { return isSkip || !MainUI::IsActiveUI(UI::MessageBox); }

void MessageUI::SetMessage(const Text& message) {
  if (label_Message) label_Message->SetText(message);
}

void MessageUI::SetActiveTime(float seconds, Callback<> onHidden, bool mayBeSkipped) {
  // A toast that replaces a running one also replaces its callback, which is then not called.
  onEvent = std::move(onHidden);
  isSkip = mayBeSkipped;
  constexpr int kOverMessageBox = 3000, kUnderMessageBox = 999;
  object().Get<Panel>()->SetDepth(isSkip ? kOverMessageBox : kUnderMessageBox);
  skipTimer.Active(kSkipLock);
  hideTimer.Active(seconds);
}

void MessageUI::SetActiveBlock(bool value) { UIUtil::SetActive(sprite_Block, value); }

void MessageUI::SetBackground(bool alert) {
  UIUtil::SetActive(sprite_Border_Alert, alert);
  // A layout without an alert border keeps the normal one.
  UIUtil::SetActive(sprite_Border_Normal, !alert || !sprite_Border_Alert);
}

void MessageUI::OnClickClose() {
  if (isSkip && skipTimer.isExpire()) Hide();
}

void MessageUI::OnUpdate() {
  if (hideTimer.isExpire()) Hide();
}

void MessageUI::Hide() {
  // Hiding comes first, so that a toast shown by the callback stays visible.
  SetActive(false);
  onEvent.CallOnce();
}
