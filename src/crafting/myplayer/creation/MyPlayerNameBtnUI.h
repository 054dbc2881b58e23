#pragma once

#include "ui/screens/UIBase.h"

class TextInput;

/// Something that the user types about his player. It is judged when he has finished, and cleared when it is refused.
class TypedSettingUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ResetValue();

  Callback<> onCheckOpenItemList, enableCheck;

 protected:
  void OnUpdate() override;

  /// What is wrong with the text, if anything.
  virtual std::optional<StringId> Refusal(const std::string& text) const = 0;
  /// An empty text takes the value back.
  virtual void Store(const std::string& text) = 0;
  /// The rules.
  virtual StringId Hint() const = 0;

 private:
  void ValidCheck();
  void OnClickToolTip();
  void OnRelesesToolTip();

  Ref<TextInput> uiInput;
  Ref<Object> go_ToolTip;
  /// What was accepted last.
  std::string inputString;
  bool hadFocus_ = false;
};

class MyPlayerNameBtnUI : public TypedSettingUI {
 public:
  /// Of two to sixteen letters of the alphabet, or to eight of a larger script.
  static bool IsOverLength(std::string_view name);
  /// Holds a character that no name may have.
  static bool IsValidByName(std::string_view name);
  /// Holds a letter of Hangul that stands alone.
  static bool IsLessKorean(std::string_view name);

 private:
  std::optional<StringId> Refusal(const std::string& text) const override;
  void Store(const std::string& text) override;
  StringId Hint() const override { return {940543}; }
};

class MyPlayerBackNumberBtnUI : public TypedSettingUI {
  std::optional<StringId> Refusal(const std::string& text) const override;
  void Store(const std::string& text) override;
  StringId Hint() const override { return {940544}; }
};
