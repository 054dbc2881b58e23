#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/Picture.h"
#include "engine/ui/Sprite.h"
#include "ui/look/UIColor.h"

class Button;
class ProgressBar;
class Toggle;
struct LabelOptionData;

/// One-line operations on widgets; each does nothing for a widget that is absent.
namespace UIUtil {

using Tint = std::optional<UIColor>;

/// A backslash followed by n becomes a line break. An empty text leaves the colour alone.
Ref<Label> SetLabel(const Ref<Label>& label, const Text& text, Tint color = {});
/// The label of that name below the root.
Ref<Label> SetLabel(const Ref<Object>& root, std::string_view name, const Text& text, Tint color = {});
Ref<Label> SetLabel(const Ref<Label>& label, const LabelOptionData& labelInfo);
void SetLabelStyle(const Ref<Label>& label, FontStyle style);
void SetLabelOption(const Ref<Label>& label, int optionID, bool bUsed);
void SetLabelOption(const Ref<Label>& label, bool bUsed);
void SetLabelMainColor(const Ref<Label>& label, Tint color);
void SetLabelEffectColor(const Ref<Label>& label, Tint color);
void SetLabelGradientColor(const Ref<Label>& label, UIColor colorTop, UIColor colorBottom);
std::string GetStringByHaxColor(const Text& text, Tint color);

Ref<Sprite> SetSprite(const Ref<Sprite>& sprite, std::string_view imgName, bool refreshPixel = false);
Ref<Sprite> SetSprite(const Ref<Object>& root, std::string_view uiName, std::string_view imgName,
                      bool refreshPixel = false);
Ref<Picture> SetTexture(const Ref<Picture>& picture, const Ptr<Texture>& tex2D, bool bRefreshPixel = false);
Ref<Picture> SetTexture(const Ref<Object>& root, std::string_view uiName, const Ptr<Texture>& tex2D,
                        bool bRefreshPixel = false);

/// The text goes to the button's caption, the label "Label_Name".
void SetButton(const Ref<Button>& button, bool uiActive, const Text& text = {}, Tint color = {});
/// Like `SetButton`, but also shows the button's animation only while the button is enabled.
void SetButtonEnable(const Ref<Button>& button, bool value, const Text& text = {}, Tint color = {});
void SetButtonEnable(const Ref<Object>& object, bool value, const Text& text = {}, Tint color = {});
void SetToggle(const Ref<Toggle>& toggle, bool uiEnable, const Text& text, Tint color = {});
/// A new value raises the toggle's event.
void SetToggleValue(const Ref<Toggle>& toggle, bool uiEnable, bool activeValue);
void SetProgressBar(const Ref<ProgressBar>& bar, float fValue, bool bActive = true);

void SetColor(const Ref<Widget>& widget, Color color);
void SetAlpha(const Ref<Widget>& widget, float alpha);
/// Six or eight hexadecimal digits; anything else leaves the colour alone.
void SetColor16(const Ref<Widget>& widget, std::string_view rgba);

void SetActive(const Ref<Object>& object, bool value);
/// Shows or hides the component's object.
void SetActive(const Ref<Component>& component, bool value);
void SetEnable(const Ref<Component>& component, bool value);
/// Scrolls the enclosing view until the object is in its middle.
void SetCenter(const Ref<Object>& object);
bool IsOverUI();

/// Adds a new copy of the template to the root, even if there is one already.
Ref<Object> GetFromTemplate(const Ref<Object>& root, const Ref<Object>& source);

/// Returns the `T` that the root already has. If it has none, or with `force`, adds a copy of the template and returns
/// its `T`.
template <class T>
Ref<T> GetFromTemplate(const Ref<Object>& root, const Ref<Object>& source, bool force = false) {
  if (!root) return {};
  if (Ref<T> found = force ? Ref<T>() : root->GetInChildren<T>()) return found;
  Ref<Object> copy = GetFromTemplate(root, source);
  return copy ? copy->GetInChildren<T>() : Ref<T>();
}

template <std::derived_from<Component> T>
Ref<T> GetFromTemplate(const Ref<Object>& root, const Ref<T>& source, bool force = false) {
  return GetFromTemplate<T>(root, source ? Ref<Object>(source->object()) : nullptr, force);
}

}  // namespace UIUtil
