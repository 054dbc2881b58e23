/*
 * Loads a popup's frame from a template and connects it to the popup. A `BaseFrameUI` sits in the
 * popup's layout, and its `Load` creates the matching `BaseFrameRC`, sets the title and passes the
 * frame's close event on as its own `closeEvent`. Calls for the title or background go through
 * `baseFrameRC`, so they have no effect before `Load`.
 */
#include "ui/boxes/BoxFrames.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/look/Backgrounds.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/BoxBaseFrameRC", BoxBaseFrameRC)
TEMPLATE("BoxUI/PopupBoxBaseFrameRC", PopupBoxBaseFrameRC)
TEMPLATE("BoxUI/SmallBoxBaseFrameRC", SmallBoxBaseFrameRC)
TEMPLATE("BoxUI/MiddleBoxBaseFrameRC", MiddleBoxBaseFrameRC)
COMPONENT(BoxBaseFrameUI)
COMPONENT(PopupBoxBaseFrameUI)
COMPONENT(SmallBoxBaseFrameUI)
COMPONENT(MiddleBoxBaseFrameUI)

void BaseFrameRC::Describe(Fields& f) {
  FIELD(label_Title);
  METHOD(OnClose);
}

void BoxBaseFrameRC::Describe(Fields& f) {
  // The base call keeps the title and `OnClose` registered for this frame too.
  BaseFrameRC::Describe(f);
  FIELDS(sprite_Bg, sprite_BgAlpha);
}

// Plays the cancel sound before listeners hear of the close; the small and middle frames use the
// base version, which has no sound.
void BoxBaseFrameRC::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  BaseFrameRC::OnClose();
}

void BoxBaseFrameRC::SetBg(bool isActive) {
  UIUtil::SetActive(sprite_Bg, isActive);
  UIUtil::SetActive(sprite_BgAlpha, isActive);
}

void PopupBoxBaseFrameRC::Describe(Fields& f) {
  BaseFrameRC::Describe(f);
  FIELD(texture_Bg);
}

void PopupBoxBaseFrameRC::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  BaseFrameRC::OnClose();
}

void PopupBoxBaseFrameRC::SetBg(bool isActive) { UIUtil::SetActive(texture_Bg, isActive); }

void PopupBoxBaseFrameRC::SetBgTexture(std::string_view name) {
  UIUtil::SetTexture(texture_Bg, Manage::Utility::GetPopupBGTextrue(name));
}

void BaseFrameUI::Describe(Fields& f) { FIELDS(closeEvent, titleStringID, baseFrameRC); }

Ref<Label> BaseFrameUI::Title() const { return baseFrameRC ? baseFrameRC->label_Title : nullptr; }

void BaseFrameUI::SetTitleString(const Text& title) { UIUtil::SetLabel(Title(), title); }

void BaseFrameUI::RefreshTitleString() {
  // An ID of 0 or less means that no title was chosen, and the label keeps its text.
  if (titleStringID.value > 0) SetTitleString(titleStringID);
}

void BaseFrameUI::Load(std::string_view path) {
  // A frame that is already set is kept, and only its place, event and title are set up.
  if (!baseFrameRC) baseFrameRC = Instantiate(LoadTemplate<BaseFrameRC>(path), object());
  if (!baseFrameRC) return;
  // As the first child, the frame lies behind the popup's content.
  baseFrameRC->object().SetSiblingIndex(0);
  // Listeners receive the popup component's object, not the frame's.
  baseFrameRC->onClose.Add({this, [this] { closeEvent.Raise(object()); }});
  RefreshTitleString();
}

void BoxBaseFrameUI::SetBg(bool isActive) {
  if (auto frame = baseFrameRC.As<BoxBaseFrameRC>()) frame->SetBg(isActive);
}

void PopupBoxBaseFrameUI::OnCreate() {
  Load("BoxUI/PopupBoxBaseFrameRC");
  // Must follow `Load`, since without a frame the texture name would be dropped.
  SetBgTexture("POPUP_BG_001");
}

void PopupBoxBaseFrameUI::SetBg(bool isActive) {
  if (auto frame = baseFrameRC.As<PopupBoxBaseFrameRC>()) frame->SetBg(isActive);
}

void PopupBoxBaseFrameUI::SetBgTexture(std::string_view name) {
  if (auto frame = baseFrameRC.As<PopupBoxBaseFrameRC>()) frame->SetBgTexture(name);
}
