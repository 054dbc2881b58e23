/*
 * Flattens the object tree into a list in drawing order. Collect walks down from the root and
 * hands each object's transform, clip, alpha and rank to its children, and OrderBelow sorts the
 * result by rank. Both forms of DrawOrder fill the same static list, so a call to either replaces
 * the result of the other.
 */
#include "engine/ui/DrawOrder.h"

#include "engine/scene/World.h"
#include "engine/ui/Panel.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Widget.h"

namespace {

// Scales and turns the object, moves it, and then applies the parent. Under a parent scaled by 2
// at x = 10, an unscaled object at x = 5 lands at 20.
glm::mat3x2 Below(const glm::mat3x2& parent, const Object& object) {
  Vec2 right(object.localScale.x, 0), up(0, object.localScale.y);
  // A w of 1 means no turn, which saves building the matrix.
  if (object.localRotation.w != 1) {
    glm::mat3 turn = glm::mat3_cast(object.localRotation);
    // Only x and y of the turned axis are kept, so a turn of 60 degrees about y halves the width.
    right = Vec2(turn[0]) * object.localScale.x;
    up = Vec2(turn[1]) * object.localScale.y;
  }
  Vec2 at = object.box.origin + Vec2(object.localPosition);
  return {parent[0] * right.x + parent[1] * right.y, parent[0] * up.x + parent[1] * up.y,
          parent[0] * at.x + parent[1] * at.y + parent[2]};
}

enum class Kind : uint8_t { Other, Widget, Panel };

/// Remembers the kind of each class, because a cast for every component in every frame would take too long.
Kind KindOf(const Component& component) {
  static std::unordered_map<const std::type_info*, Kind> kinds;
  // Only the first component of a class is new here and pays for the casts.
  auto [known, isNew] = kinds.try_emplace(&typeid(component), Kind::Other);
  if (isNew && dynamic_cast<const Widget*>(&component)) known->second = Kind::Widget;
  if (isNew && dynamic_cast<const Panel*>(&component)) known->second = Kind::Panel;
  return known->second;
}

void Collect(Object& object, const Placed& parent, std::vector<Placed>& order) {
  Placed placed{&object, Below(parent.toScreen, object), parent.clip, parent.alpha, nullptr, parent.rank};
  const Panel* panel = nullptr;
  for (const auto& component : object.components()) {
    if (!component->enabled()) continue;
    Kind kind = KindOf(*component);
    if (kind == Kind::Widget && !placed.widget) placed.widget = static_cast<Widget*>(component.get());
    if (kind == Kind::Panel && !panel) panel = static_cast<const Panel*>(component.get());
  }

  if (panel) {
    placed.alpha *= std::clamp(panel->alpha, 0.f, 1.f);
    // The list's length grows along the walk, so panels of equal depth get different orders.
    // Entered at lengths 3 and 10, they get 4 and 11, and their widgets never mix, whatever their
    // depths.
    if (panel->hasOwnDepth()) placed.rank = {panel->depth(), static_cast<int>(order.size()) + 1, 0};
  }
  // A depth of 0 keeps the rank inherited from above.
  if (placed.widget && placed.widget->depth != 0) placed.rank.widgetDepth = placed.widget->depth;
  if (!object.components().empty()) order.push_back(placed);

  // Done after the object is listed, so a panel clips what is below it but not itself.
  if (panel && panel->clip) placed.clip = placed.clip.Intersection(Bounds(placed.toScreen, object.box.rect()));
  for (Object* child : object.children()) {
    if (child->activeSelf() && !child->is3DRoot) Collect(*child, placed, order);
  }
}

const std::vector<Placed>& OrderBelow(Object& root, const Rect& box) {
  static std::vector<Placed> order;
  order.clear();
  // Moves the centre of the box to the origin, and clips to the box.
  const Placed screen{nullptr, {Vec2(1, 0), Vec2(0, 1), -box.center()}, {box.size() * -0.5f, box.size() * 0.5f}, 1};
  for (Object* object : root.children()) {
    if (object->activeSelf() && !object->is3DRoot) Collect(*object, screen, order);
  }
  // The stable sort leaves equal ranks in tree order, so children come in front of their parents
  // and later siblings in front of earlier ones.
  if (!std::ranges::is_sorted(order, {}, &Placed::rank)) std::ranges::stable_sort(order, {}, &Placed::rank);
  return order;
}

}  // namespace

Rect Bounds(const glm::mat3x2& transform, const Rect& rect) {
  Vec2 middle = rect.center(), half = rect.size() * 0.5f;
  Vec2 center = transform[0] * middle.x + transform[1] * middle.y + transform[2];
  // The absolute values add up the reach of both axes: a square with half side 1, turned by 45
  // degrees, reaches 0.707 + 0.707 = 1.414.
  Vec2 reach = glm::abs(transform[0]) * half.x + glm::abs(transform[1]) * half.y;
  return {center - reach, center + reach};
}

const std::vector<Placed>& DrawOrder() {
  return OrderBelow(World::Inst().top(), {Screen::size() * -0.5f, Screen::size() * 0.5f});
}

const std::vector<Placed>& DrawOrder(Object& root) { return OrderBelow(root, root.box.rect()); }
