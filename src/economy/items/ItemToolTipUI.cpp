#include "economy/items/ItemToolTipUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/Screen.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

TEMPLATE("Item/ItemToolTipUI", ItemToolTipUI)

void ItemToolTipUI::Describe(Fields& f) { FIELDS(label_tooltip, go_Box); }

void ItemToolTipUI::Show(const Text& text, const Ref<Object>& go) {
  go_attached = go;
  SetActive(true);
  UIUtil::SetLabel(label_tooltip, text);
  Follow();
}

void ItemToolTipUI::Hide() {
  go_attached = nullptr;
  SetActive(false);
}

void ItemToolTipUI::Follow() {
  if (!go_attached || !go_attached->activeInHierarchy()) return Hide();
  constexpr float kGap = 6;
  Arrange(*go_Box);
  Rect icon = go_attached->box.rect();
  Vec2 half = go_Box->box.size / 2.f + kGap, limit = glm::max(Screen::size() / 2.f - half, Vec2(0));
  auto edge = [&](float y) { return Vec2(object().ToLocal(go_attached->ToWorld({icon.center().x, y, 0}))); };

  // The tool tip stands above the icon, where the finger does not cover it, unless there is no room.
  Vec2 place = edge(icon.max.y) + Vec2(0, half.y);
  if (place.y > limit.y) place = edge(icon.min.y) - Vec2(0, half.y);
  go_Box->localPosition = Vec3(glm::clamp(place, -limit, limit), 0);
}

}  // namespace Unit
