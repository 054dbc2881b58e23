/*
 * Passes each wanted number to the owner and changes its own count only when the owner calls
 * `Show`. Buttons stay within the limits, while typed numbers are passed on unchecked.
 */
#include "ui/controls/CountUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"
#include "ui/boxes/MessageUI.h"

COMPONENT(CountUI)

void CountUI::Describe(Fields& f) {
  FIELDS(btn_Left, btn_Right, input);
  METHOD(OnClickLeft);
  METHOD(OnClickRight);
  METHOD(OnLongPressLeft);
  METHOD(OnLongPressRight);
  METHOD(OnRelese);
  METHOD(OnChangeInput);
}

void CountUI::Show(int count, int most, int least) {
  count_ = count;
  most_ = most;
  least_ = least;
  btn_Left->SetEnabled(count > least);
  btn_Right->SetEnabled(count < most);
  // A user who empties the field is about to type another number.
  bool isEmptied = count == 0 && input->hasFocus() && input->value().empty();
  std::string shown = std::to_string(count);
  // The field is left alone if it already shows the number.
  if (!isEmptied && input->value() != shown) input->SetQuietly(shown);
}

void CountUI::TellMost(int most) {
  constexpr int kTheMost = 900960;
  MessageUI::Active(Manage::Utility::GetStringFormat(kTheMost, most));
}

bool CountUI::Step(int by) {
  int wanted = count_ + by;
  if (wanted < least_ || wanted > most_) return false;
  onAsk(wanted);
  // The count matches only if the owner has called `Show` with the wanted number during `onAsk`.
  return count_ == wanted;
}

void CountUI::Click(int by) {
  if (Step(by)) AppSound::PlayUISound(UIEffectSound::MenuSelect);
}

Routine CountUI::Hold(int by) {
  constexpr float delayTime = 0.5f;
  do {
    // The wait comes before the first step, so a hold adds nothing for half a second, and a
    // refused step ends it.
    co_await RealSeconds{delayTime};
  } while (Step(by));
}

void CountUI::OnChangeInput() {
  const std::string& typed = input->value();
  // Text that gives no number counts as the highest int, not as 0.
  onAsk(typed.empty() ? 0 : TryParseInt(typed).value_or(std::numeric_limits<int>::max()));
}
