#pragma once

#include "ui/screens/UIBase.h"

class TextInput;
class WrapContent;

/// What the members say to each other, newest first, and the line to write in.
class ClubChatUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// The list stays where it was scrolled to.
  void Apply();
  void OnChat();

 private:
  void Fill(Object& row, int place, int index);

  Ref<Object> go_None, go_Write;
  Ref<TextInput> input_Chat;
  Ref<WrapContent> rows;
};
