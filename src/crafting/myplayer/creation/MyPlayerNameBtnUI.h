#pragma once

#include "ui/screens/UIBase.h"

class TextInput;

/// A text that the user types for a player. It is checked when the user leaves the field, and cleared if it is refused.
class TypedSettingUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void ResetValue();

  Callback<> onCheckOpenItemList, enableCheck;

 protected:
  void OnUpdate() override;

  /// Why the text is refused; empty if it is accepted.
  virtual std::optional<StringId> Refusal(const std::string& text) const = 0;
  /// Gives the player the text; an empty one removes what he had.
  virtual void Store(const std::string& text) = 0;
  /// Explains which texts are allowed.
  virtual StringId Hint() const = 0;

 private:
  void ValidCheck();
  void OnClickToolTip();
  void OnRelesesToolTip();

  Ref<TextInput> uiInput;
  Ref<Object> go_ToolTip;
  /// The last text that was accepted.
  std::string inputString;
  bool hadFocus_ = false;
};

class MyPlayerNameBtnUI : public TypedSettingUI {
 public:
  /// True if the name is too short or too long. Two to 16 Latin letters are allowed, or two to eight characters of a
  /// script such as Korean.
  static bool IsOverLength(std::string_view name);
  /// Despite its name, true if the name has a character that is not allowed.
  static bool IsValidByName(std::string_view name);
  /// True if the name has a single Korean letter that isn't part of a syllable.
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
