#pragma once

#include "ui/screens/UIBase.h"

class Button;
class ClubChatItemUI;
class Label;
class TextInput;

/// The notices of the club; members whose rank allows it can rewrite them here.
class ClubNoticeBoardUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply();

  void OnMainNotice() { Write(0); }
  void OnNotice_1() { Write(1); }
  void OnNotice_2() { Write(2); }
  void OnNotice_3() { Write(3); }
  void OnNotice_4() { Write(4); }

 private:
  void Write(int slot);

  Ref<Label> label_MainNotice;
  Ref<Object> go_None;
  /// One for each notice except the main notice, which is number 0.
  std::vector<Ref<ClubChatItemUI>> item_Notices;
  /// One for each notice, beginning with the main notice.
  std::vector<Ref<TextInput>> input_Notice;
  std::vector<Ref<Button>> button_Notice;
  std::vector<Ref<Object>> go_Write;
};
