#pragma once

#include "ui/screens/UIBase.h"

class TextInput;
class WrapContent;

/// The club's chat, newest line first, and the field to write in.
class ClubChatUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Redraws the lines without scrolling the list.
  void Apply();
  void OnChat();

 private:
  void Fill(Object& row, int place, int index);

  Ref<Object> go_None, go_Write;
  Ref<TextInput> input_Chat;
  Ref<WrapContent> rows;
};
