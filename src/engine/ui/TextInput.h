#pragma once

#include "engine/ui/Input.h"
#include "engine/ui/Label.h"
#include "engine/ui/TouchArea.h"

GAME_ENUM(InputFilter, uint8_t, None, Digits, Alphanumeric)

/// One line that a person types; read `value`, since the label also shows the placeholder.
class TextInput : public Component, public TouchListener {
 public:
  /// Layouts can set `value`, `placeholder`, `placeholderId` and the public fields.
  void Describe(Fields& f) override;
  void AddCompanions() override;

  const std::string& value() const { return value_; }
  /// Filters and cuts the text as if it were typed. Raises `onChange` only if the value changes.
  void Set(std::string_view value);
  /// Shows the value without raising anything.
  void SetQuietly(std::string_view value);
  void SetPlaceholder(Text text);

  /// The input that takes the keys, if any.
  static Ref<TextInput> focused();
  bool hasFocus() const { return focused().get() == this; }
  void SetFocus(bool focus);
  void Insert(std::string_view text);
  void HandleKey(Key key);

  Event onChange, onSubmit;
  /// The first label below it unless the layout names one.
  Ref<Label> label;
  /// In UTF-16 units, as servers count; 0 is none.
  int characterLimit = 0;
  InputFilter filter = InputFilter::None;
  bool password = false;
  /// Selects the whole text when a tap gives the input the focus, and when `SetQuietly` is called while it has the
  /// focus. Typing then replaces the text.
  bool selectsAll = false;

  /// Takes the focus, with the caret under the finger.
  void OnClick() override;
  bool AcceptsTouches() const override { return enabled(); }

 protected:
  void OnCreate() override;
  void OnDisable() override { SetFocus(false); }
  void OnLateUpdate() override { PlaceCaret(); }

 private:
  std::u32string Filtered(std::string_view text, size_t taken) const;
  void Change(std::u32string_view text, size_t caret);
  void Show();
  /// The text that the label shows for the first `count` characters of the value.
  std::string Shown(size_t count) const;
  /// The place of the caret behind that many characters.
  Vec2 StopBehind(size_t count, const std::vector<Vec2>& stops) const;
  void PlaceCaret();

  std::string value_, placeholder_;
  StringId placeholderId_;
  size_t caret_ = 0;
  bool isSelected_ = false;
  /// Exists while the input has the focus.
  Ref<Widget> caretMark_;
  double blinksSince_ = 0;
  /// The label's own alpha, while the placeholder dims it.
  std::optional<float> textAlpha_;
};
