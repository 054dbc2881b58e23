/*
 * Shows one row of toggles for the game's language and one for that of the names. A click leads to
 * `Choose`, which finds the toggle that is on, writes its position into the matching `GameSetting`
 * variable and runs the caller's callback. The position of a toggle is thus the number of its
 * language.
 */
#include "menu/options/OptionLanguageSelectBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Toggle.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Option/OptionLanguageSelectBoxUI", OptionLanguageSelectBoxUI)

Ref<OptionLanguageSelectBoxUI> OptionLanguageSelectBoxUI::Open(Callback<> onChangeLanguage,
                                                               Callback<> onChangeNameLanguage) {
  auto box =
      MainUI::ActiveUI<OptionLanguageSelectBoxUI>(UI::OptionLanguageSelectBoxUI, "Option/OptionLanguageSelectBoxUI");
  // Without a box the callbacks are dropped, and the caller gets an empty reference.
  if (!box) return {};
  box->Apply();
  box->ChangeLanguageAction = std::move(onChangeLanguage);
  box->ChangeNameLanguageAction = std::move(onChangeNameLanguage);
  return box;
}

void OptionLanguageSelectBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(stringUIs, Toggle_Language, Toggle_NameLanguage);
  METHOD(OnChangeLanguage);
  METHOD(OnChangeNameLanguage);
}

void OptionLanguageSelectBoxUI::Apply() {
  At(Toggle_Language, GameSetting::Language)->SetQuietly(true);
  At(Toggle_NameLanguage, GameSetting::Name_Language)->SetQuietly(true);
  SetString();
}

// Runs on opening and again after a change of language, so that the open box switches its own
// texts, too.
void OptionLanguageSelectBoxUI::SetString() {
  for (int entry = 0; int text : {991076, 991077, 900081}) stringUIs.Apply(entry++, StringId{text});
  if (auto frame = object().GetInChildren<SmallBoxBaseFrameUI>()) frame->RefreshTitleString();
}

void OptionLanguageSelectBoxUI::Choose(const Choices& choices, GameSetting::LANGUAGE& setting,
                                       const Callback<>& action) {
  auto chosen = std::ranges::find_if(choices, [](const Ref<Toggle>& toggle) { return toggle->value(); });
  // With no toggle on, the setting stays, and neither sound nor callback follows.
  if (chosen == choices.end()) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Has to precede the callback, which reads the new language from `GameSetting` to save it.
  setting = static_cast<GameSetting::LANGUAGE>(chosen - choices.begin());
  action();
}

void OptionLanguageSelectBoxUI::OnChangeLanguage() {
  Choose(Toggle_Language, GameSetting::Language, ChangeLanguageAction);
  SetString();
}

void OptionLanguageSelectBoxUI::OnChangeNameLanguage() {
  Choose(Toggle_NameLanguage, GameSetting::Name_Language, ChangeNameLanguageAction);
}
