#pragma once

#include "social/club/ClubBase.h"
#include "ui/screens/UIBase.h"

class ClubBoxBaseFrameUI;
class ClubCardUI;
class Label;
class TextInput;

/// Shows a club that the user wants to join, and lets them write a few words to introduce themselves.
class ClubEnterBoxUI : public UIBase {
 public:
  static constexpr int kLongestIntroduction = 60;

  static Ref<ClubEnterBoxUI> Open(const Club::ClubBase& clubBase);
  static void Close();

  void Describe(Fields& f) override;
  bool Shuts() override;
  void OnOK();
  void OnClose() { Close(); }

 private:
  void Apply(const Club::ClubBase& clubBase);

  Ref<ClubBoxBaseFrameUI> frame_BoxUI;
  Ref<ClubCardUI> uiClubCard;
  Ref<Label> label_ClubDesc;
  Ref<TextInput> input_UserDesc;
  int clubKey = 0;
};
