#pragma once

#include "app/frame/GameSetting.h"
#include "ui/boxes/PopupUI.h"
#include "ui/text/StringUIs.h"

class Toggle;

/// Lets the user choose the language of the game and that of the players' names.
class OptionLanguageSelectBoxUI : public PopupUI {
 public:
  /// When the user has chosen a language, the box changes it in `GameSetting` and runs the callback, which has to save
  /// it.
  static Ref<OptionLanguageSelectBoxUI> Open(Callback<> onChangeLanguage, Callback<> onChangeNameLanguage);

  void Describe(Fields& f) override;

 private:
  using Choices = std::array<Ref<Toggle>, ToInt(GameSetting::LANGUAGE::MAX)>;

  static void Choose(const Choices& choices, GameSetting::LANGUAGE& setting, const Callback<>& action);
  void Apply();
  void SetString();
  void OnChangeLanguage();
  void OnChangeNameLanguage();

  Unit::StringUIs stringUIs;
  Choices Toggle_Language, Toggle_NameLanguage;
  Callback<> ChangeLanguageAction, ChangeNameLanguageAction;
};
