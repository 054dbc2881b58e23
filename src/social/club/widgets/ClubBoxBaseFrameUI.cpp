/*
 * Connects the buttons of a loaded popup frame with the popup that it surrounds. A click plays a
 * sound and raises the frame's event, which the outer component raises again as its own, so users
 * of a popup listen only to the outer one.
 */
#include "social/club/widgets/ClubBoxBaseFrameUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/ClubBoxBaseFrameRC", ClubBoxBaseFrameRC)
COMPONENT(ClubBoxBaseFrameUI)

void ClubBoxBaseFrameRC::Describe(Fields& f) {
  BaseFrameRC::Describe(f);
  FIELDS(go_OneBtnGroup, go_TwoBtnGroup, label_OKName_1, label_OKName_2, label_CancelName);
  METHOD(OnOK);
  METHOD(OnCancel);
}

void ClubBoxBaseFrameRC::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  BaseFrameRC::OnClose();
}

void ClubBoxBaseFrameRC::OnOK() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onOk.Raise(object());
}

void ClubBoxBaseFrameRC::OnCancel() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  onCancel.Raise(object());
}

void ClubBoxBaseFrameUI::Describe(Fields& f) {
  BaseFrameUI::Describe(f);
  FIELDS(boxMode, onOk, onCancel);
}

void ClubBoxBaseFrameUI::LoadFrame(std::string_view path) {
  Load(path);
  // Without a frame there is nothing to connect; the methods below check for it too.
  if (!frame()) return;
  frame()->onOk.Add({this, [this] { onOk.Raise(object()); }});
  frame()->onCancel.Add({this, [this] { onCancel.Raise(object()); }});
  ChangeMode(boxMode);
}

void ClubBoxBaseFrameUI::ChangeMode(Mode mode) {
  if (!frame()) return;
  // `NotButton` matches neither line, so both groups are hidden. The mode isn't stored: LoadFrame
  // applies `boxMode`, so a change made before loading is lost.
  UIUtil::SetActive(frame()->go_OneBtnGroup, mode == Mode::OneButton);
  UIUtil::SetActive(frame()->go_TwoBtnGroup, mode == Mode::TwoButton);
}

void ClubBoxBaseFrameUI::SetOKButtonName(const Text& name) {
  if (!frame()) return;
  // Each button group has its own OK label. Both get the name, so it stays right when the mode
  // changes.
  UIUtil::SetLabel(frame()->label_OKName_1, name);
  UIUtil::SetLabel(frame()->label_OKName_2, name);
}

void ClubBoxBaseFrameUI::SetCancelButtonName(const Text& name) {
  if (frame()) UIUtil::SetLabel(frame()->label_CancelName, name);
}
