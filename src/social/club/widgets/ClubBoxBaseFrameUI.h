#pragma once

#include "ui/boxes/BoxFrames.h"

/// The frame of a club's popup: a title, a button that closes it, and a row of one or two more buttons.
class ClubBoxBaseFrameRC : public BaseFrameRC {
 public:
  void Describe(Fields& f) override;
  void OnClose() override;
  void OnOK();
  void OnCancel();

  Event onOk, onCancel;
  Ref<Object> go_OneBtnGroup, go_TwoBtnGroup;
  Ref<Label> label_OKName_1, label_OKName_2, label_CancelName;
};

/// Puts a `ClubBoxBaseFrameRC` around a popup when the popup is created.
class ClubBoxBaseFrameUI : public BaseFrameUI {
 public:
  NESTED_ENUM(Mode, int, OneButton, TwoButton, NotButton)

  void Describe(Fields& f) override;

  void SetTitle(const Text& title) { SetTitleString(title); }
  void ChangeMode(Mode mode);
  void SetOKButtonName(const Text& name);
  void SetCancelButtonName(const Text& name);

  Event onOk, onCancel;

 protected:
  void OnCreate() override { LoadFrame("BoxUI/ClubBoxBaseFrameRC"); }
  void LoadFrame(std::string_view path);

 private:
  Ref<ClubBoxBaseFrameRC> frame() const { return baseFrameRC.As<ClubBoxBaseFrameRC>(); }

  Mode boxMode = Mode::TwoButton;
};
