#include "ui/screens/UIUtil.h"

#include "app/helpers/GameObjectUtil.h"
#include "engine/ui/Button.h"
#include "engine/ui/ClipPlayer.h"
#include "engine/ui/Input.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "ui/look/LabelOptionData.h"
#include "ui/look/UILabelOption.h"

namespace UIUtil {
namespace {

using GameObjectUtil::FindChildComponentByName;

void SetCaption(Object& control, const Text& text, Tint color) {
  if (!text.empty()) SetLabel(control, "Label_Name", text, color);
}

Ref<UILabelOption> OptionOf(const Ref<Label>& label) {
  return label ? label->object().GetInChildren<UILabelOption>() : nullptr;
}

}  // namespace

Ref<Label> SetLabel(const Ref<Label>& label, const Text& text, Tint color) {
  if (!label) return {};
  label->SetText(Replace(text.str(), "\\n", "\n"));
  if (!text.empty()) SetLabelMainColor(label, color);
  return label;
}

Ref<Label> SetLabel(const Ref<Object>& root, std::string_view name, const Text& text, Tint color) {
  return SetLabel(FindChildComponentByName<Label>(root, name), text, color);
}

Ref<Label> SetLabel(const Ref<Label>& label, const LabelOptionData& labelInfo) {
  if (label) labelInfo.ApplyTo(*label);
  return label;
}

void SetLabelStyle(const Ref<Label>& label, FontStyle style) {
  if (label) label->fontStyle = style;
}

void SetLabelOption(const Ref<Label>& label, int optionID, bool bUsed) {
  if (Ref<UILabelOption> option = OptionOf(label)) option->labelOptionID = optionID;
  SetLabelOption(label, bUsed);
}

void SetLabelOption(const Ref<Label>& label, bool bUsed) {
  if (Ref<UILabelOption> option = OptionOf(label)) option->SetIsUsed(bUsed);
}

void SetLabelMainColor(const Ref<Label>& label, Tint color) {
  if (label && color) label->color = *color;
}

void SetLabelEffectColor(const Ref<Label>& label, Tint color) {
  if (label && color) label->effectColor = *color;
}

void SetLabelGradientColor(const Ref<Label>& label, UIColor colorTop, UIColor colorBottom) {
  if (!label) return;
  label->gradientTop = colorTop;
  label->gradientBottom = colorBottom;
}

std::string GetStringByHaxColor(const Text& text, Tint color) {
  return color ? color->ToString(text.str()) : text.str();
}

Ref<Sprite> SetSprite(const Ref<Sprite>& sprite, std::string_view imgName, bool refreshPixel) {
  if (!sprite) return {};
  sprite->spriteName = imgName;
  if (refreshPixel) sprite->MakePixelPerfect();
  return sprite;
}

Ref<Sprite> SetSprite(const Ref<Object>& root, std::string_view uiName, std::string_view imgName, bool refreshPixel) {
  return SetSprite(FindChildComponentByName<Sprite>(root, uiName), imgName, refreshPixel);
}

Ref<Picture> SetTexture(const Ref<Picture>& picture, const Ptr<Texture>& tex2D, bool bRefreshPixel) {
  if (!picture) return {};
  picture->texture = tex2D;
  if (bRefreshPixel && tex2D) picture->MakePixelPerfect();
  return picture;
}

Ref<Picture> SetTexture(const Ref<Object>& root, std::string_view uiName, const Ptr<Texture>& tex2D,
                        bool bRefreshPixel) {
  return SetTexture(FindChildComponentByName<Picture>(root, uiName), tex2D, bRefreshPixel);
}

void SetButton(const Ref<Button>& button, bool uiActive, const Text& text, Tint color) {
  if (!button) return;
  button->SetEnabled(uiActive);
  SetCaption(button->object(), text, color);
}

void SetButtonEnable(const Ref<Button>& button, bool value, const Text& text, Tint color) {
  if (!button) return;
  SetButton(button, value, text, color);
  SetActive(button->object().GetInChildren<ClipPlayer>(), value);
}

void SetButtonEnable(const Ref<Object>& object, bool value, const Text& text, Tint color) {
  if (object) SetButtonEnable(object->Get<Button>(), value, text, color);
}

void SetToggle(const Ref<Toggle>& toggle, bool uiEnable, const Text& text, Tint color) {
  if (!toggle) return;
  toggle->SetEnabled(uiEnable);
  SetButton(toggle->object().GetInChildren<Button>(), uiEnable);
  SetCaption(toggle->object(), text, color);
}

void SetToggleValue(const Ref<Toggle>& toggle, bool uiEnable, bool activeValue) {
  SetToggle(toggle, uiEnable, {});
  if (toggle) toggle->Set(activeValue);
}

void SetProgressBar(const Ref<ProgressBar>& bar, float fValue, bool bActive) {
  if (bar) bar->Set(fValue);
  SetActive(bar, bActive);
}

void SetColor(const Ref<Widget>& widget, Color color) {
  if (widget) widget->color = color;
}

void SetAlpha(const Ref<Widget>& widget, float alpha) {
  if (widget) widget->color.a = alpha;
}

void SetColor16(const Ref<Widget>& widget, std::string_view rgba) {
  if (auto color = Color::FromHex(rgba)) SetColor(widget, *color);
}

void SetActive(const Ref<Object>& object, bool value) {
  if (object) object->SetActive(value);
}

void SetActive(const Ref<Component>& component, bool value) {
  if (component) component->object().SetActive(value);
}

void SetEnable(const Ref<Component>& component, bool value) {
  if (Ref<Button> button = component.As<Button>()) return button->SetEnabled(value);
  if (component) component->SetEnabled(value);
}

void SetCenter(const Ref<Object>& object) {
  if (Ref<ScrollView> view = object ? object->GetInParents<ScrollView>() : nullptr) {
    // The content may have grown a moment ago.
    view->Reposition();
    view->ScrollTo(view->OffsetToCenter(*object));
  }
}

bool IsOverUI() { return Input::IsOverUI(); }

Ref<Object> GetFromTemplate(const Ref<Object>& root, const Ref<Object>& source) {
  Ref<Object> copy = Instantiate(source, root);
  if (!copy) Log::Info("GetCardItem Error : no template for {0}", root ? root->path() : "");
  if (copy && root) copy->ResetTransform();
  return copy;
}

}  // namespace UIUtil
