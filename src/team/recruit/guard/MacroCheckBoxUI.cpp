#include "team/recruit/guard/MacroCheckBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recruit/guard/MacroBlocker.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/MacroCheckBoxUI", MacroCheckBoxUI)

/// The ten digits in any order.
static std::string ShuffledDigits() {
  std::string digits = "0123456789";
  for (int last = Count(digits) - 1; last > 0; --last) std::swap(digits[last], digits[Random::Int(0, last + 1)]);
  return digits;
}

void MacroCheckBoxUI::Pass(Callback<> action) {
  if (!MacroBlocker::Inst().IsMacro()) return action();
  auto box = MainUI::ActiveUI<MacroCheckBoxUI>(UI::AuctionMacroCheckBoxUI, "PlayerRecruit/MacroCheckBoxUI");
  if (!box) return;
  box->onClearMacro = std::move(action);
  box->Apply();
}

void MacroCheckBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(keys, label_CheckNo, label_UserNo, sprite_CurrBox);
}

void MacroCheckBoxUI::Init() {
  for (int key = 0; key < Count(keys); ++key) keys[key]->onClick.Add({this, [this, key] { OnClickKey(key); }});
}

void MacroCheckBoxUI::Apply() {
  checkNo_ = ShuffledDigits().substr(0, kDigits);
  userNo_.clear();
  std::string pad = ShuffledDigits();
  for (int key = 0, digit = 0; key < Count(keys); ++key) {
    if (key == kDeleteKey || key == kOkKey) continue;
    pad_[key] = pad[digit++];
    UIUtil::SetLabel(keys[key]->object(), "Label", pad_[key]);
  }
  Refresh();
}

void MacroCheckBoxUI::Refresh() {
  int typed = Count(userNo_);
  for (int i = 0; i < kDigits; ++i) {
    UIUtil::SetLabel(label_CheckNo[i], checkNo_.substr(i, 1));
    UIUtil::SetLabel(label_UserNo[i], i < typed ? userNo_.substr(i, 1) : "");
    UIUtil::SetActive(sprite_CurrBox[i], i == typed);
  }
  for (int key = 0; key < Count(keys); ++key) {
    bool isUsable = key == kDeleteKey ? typed > 0 : (key == kOkKey) == (typed == kDigits);
    keys[key]->SetEnabled(isUsable);
  }
}

void MacroCheckBoxUI::OnClickKey(int key) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (key == kOkKey) return OnClickOk();
  key == kDeleteKey ? userNo_.pop_back() : void(userNo_ += pad_[key]);
  Refresh();
}

void MacroCheckBoxUI::OnClickOk() {
  constexpr StringId kWrongDigits{933129};
  if (userNo_ != checkNo_) {
    MessageUI::Active(kWrongDigits);
    return Apply();
  }
  SetActive(false);
  MacroBlocker::Inst().OnReset();
  onClearMacro.CallOnce();
}

void MacroCheckBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  onClearMacro = {};
  SetActive(false);
}
