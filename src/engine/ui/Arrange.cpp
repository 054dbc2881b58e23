#include "engine/ui/Arrange.h"

#include "engine/scene/World.h"
#include "engine/ui/Arranger.h"
#include "engine/ui/Label.h"
#include "engine/ui/Screen.h"

/// Gives every box its place in one pass. Widths are settled before heights, and content is measured only on demand and
/// once, so the time grows only with the number of boxes.
struct BoxLayout {
  using Span = Arranger::Span;
  using Kind = Extent::Kind;
  using Need = Box::Need;

  static inline uint32_t pass = 0;
  /// `Arrange` counts this object and those above it as shown.
  static inline const Object* subject = nullptr;

  static bool IsShown(const Object& object) {
    return !object.is3DRoot && (object.activeSelf() || (subject && subject->IsUnder(object)));
  }
  static bool IsLinedUp(const Object& object) { return !object.box.floating && IsShown(object); }
  static bool FlowsAlong(const Box& box, int axis) { return box.flow == (axis ? Flow::Column : Flow::Row); }
  static float Both(const Edges& edges, int axis) { return axis ? edges.top + edges.bottom : edges.left + edges.right; }

  static float Along(Pivot pivot, int axis) {
    static constexpr float parts[9][2] = {{0, 0},    {0.5f, 0}, {1, 0},    {0, 0.5f}, {0.5f, 0.5f},
                                          {1, 0.5f}, {0, 1},    {0.5f, 1}, {1, 1}};
    return parts[std::min<int>(ToInt(pivot), 8)][axis];
  }

  static Span Whole(const Box& box, int axis) { return {-Along(box.pivot, axis) * box.size[axis], box.size[axis]}; }

  static Span Inset(Span span, const Edges& edges, int axis) {
    return {span.start + (axis ? edges.top : edges.left), std::max(0.f, span.length - Both(edges, axis))};
  }

  static Need OfWidget(Object& object, int axis) {
    for (const auto& component : object.components()) {
      auto* widget = dynamic_cast<Widget*>(component.get());
      if (!widget) continue;
      if (axis) return {widget->NaturalSize(object.box.size.x).y, 0};
      float width = widget->NaturalSize(std::numeric_limits<float>::infinity()).x;
      return {width, typeid(*widget) == typeid(Label) ? width : 0};
    }
    return {};
  }

  static Need OfChildren(Object& object, int axis) {
    if (auto size = object.arranger ? object.arranger->ContentSize(axis) : std::nullopt) return {*size, 0};
    const Box& box = object.box;
    bool inLine = FlowsAlong(box, axis);
    float size = 0, least = 0;
    int count = 0;
    for (Object* child : object.children()) {
      if (!IsLinedUp(*child)) continue;
      Need need = Wanted(*child, axis);
      float gap = count++ ? box.gap : 0;
      size = inLine ? size + gap + need.size : std::max(size, need.size);
      least = inLine ? least + gap + need.size - need.give : std::max(least, need.size - need.give);
    }
    return count || box.flow != Flow::None ? Need{size, size - least} : OfWidget(object, axis);
  }

  static Need Content(Object& object, int axis) {
    Box& box = object.box;
    if (box.measuredIn[axis] != pass) {
      if (axis) PlaceWidths(object);
      box.content[axis] = OfChildren(object, axis);
      box.content[axis].size += Both(box.padding, axis);
      box.measuredIn[axis] = pass;
    }
    return box.content[axis];
  }

  static Need Wanted(Object& object, int axis) {
    const Extent& wish = object.box.wish[axis];
    Need need = wish.kind == Kind::Units ? Need{wish.value, 0} : Content(object, axis);
    need.size += Both(object.box.margin, axis);
    return need;
  }

  static void PlaceExactly(Box& box, int axis, Span span) {
    float origin = span.start + Along(box.pivot, axis) * span.length;
    box.size[axis] = span.length;
    box.origin[axis] = axis ? -origin : origin;
  }

  static void PlaceIn(Object& object, int axis, Span room) {
    Box& box = object.box;
    room = Inset(room, box.margin, axis);
    const Extent& wish = box.wish[axis];
    float size = room.length;
    if (wish.kind == Kind::Units) {
      size = wish.value;
    } else if (wish.kind == Kind::Fraction) {
      size *= wish.value;
    } else if (wish.kind == Kind::Content) {
      Need need = Content(object, axis);
      size = std::min(need.size, std::max(room.length, need.size - need.give));
    }
    PlaceExactly(box, axis, {room.start + (room.length - size) * Along(box.anchor, axis), size});
  }

  /// How many shares the box gets of the room that is left over in a row or column. A box that wants all the room gets
  /// one share.
  static float ShareOf(const Box& box, int axis) {
    return box.share > 0 ? box.share : box.wish[axis] == Extent{Kind::Fraction, 1};
  }

  static void LineUp(Object& object, int axis, Span room) {
    const Box& box = object.box;
    auto count = std::ranges::count_if(object.children(), [](Object* child) { return IsLinedUp(*child); });
    float usable = room.length - box.gap * static_cast<float>(count - 1);
    auto needOf = [&](Object& child) -> Need {
      if (ShareOf(child.box, axis) > 0) return {Both(child.box.margin, axis), 0};
      const Extent& wish = child.box.wish[axis];
      return wish.kind == Kind::Fraction ? Need{std::max(0.f, usable) * wish.value, 0} : Wanted(child, axis);
    };

    float left = usable, shares = 0, give = 0;
    for (Object* child : object.children()) {
      if (!IsLinedUp(*child)) continue;
      Need need = needOf(*child);
      left -= need.size;
      give += need.give;
      shares += ShareOf(child->box, axis);
    }
    float squeeze = left < 0 && give > 0 ? std::min(1.f, -left / give) : 0;
    float perShare = left > 0 && shares > 0 ? left / shares : 0;
    float at = room.start + (left + squeeze * give - perShare * shares) * Along(box.pack, axis);
    for (Object* child : object.children()) {
      if (!IsLinedUp(*child)) continue;
      Need need = needOf(*child);
      float length = need.size - squeeze * need.give + perShare * ShareOf(child->box, axis);
      PlaceExactly(child->box, axis, Inset({at, length}, child->box.margin, axis));
      at += length + box.gap;
    }
  }

  /// Places the floating children, and the others too unless `onlyFloating`.
  static void PlaceByRule(Object& object, int axis, bool onlyFloating) {
    Span whole = Whole(object.box, axis), room = Inset(whole, object.box.padding, axis);
    bool inLine = FlowsAlong(object.box, axis);
    for (Object* child : object.children()) {
      if (!IsShown(*child)) continue;
      if (child->box.floating) {
        PlaceIn(*child, axis, whole);
      } else if (!inLine && !onlyFloating) {
        PlaceIn(*child, axis, room);
      }
    }
    if (inLine && !onlyFloating) LineUp(object, axis, room);
  }

  static void Place(Object& object, int axis) {
    PlaceByRule(object, axis, object.arranger != nullptr);
    if (object.arranger) object.arranger->PlaceChildren(axis);
  }

  static void PlaceWidths(Object& object) {
    if (std::exchange(object.box.widthsPlacedIn, pass) != pass) Place(object, 0);
  }

  static void PlaceChildren(Object& object) {
    PlaceWidths(object);
    Place(object, 1);
  }

  static void PlaceAllBelow(Object& object) {
    if (object.children().empty() && !object.arranger) return;
    PlaceChildren(object);
    for (Object* child : object.children()) {
      if (child->activeSelf() && !child->is3DRoot) PlaceAllBelow(*child);
    }
  }

  static void PlaceOnScreen(Object& object, Vec2 screen) {
    PlaceIn(object, 0, {-screen.x / 2, screen.x});
    PlaceIn(object, 1, {-screen.y / 2, screen.y});
  }

  static void PlaceFromAbove(Object& object) {
    if (Ref<Object> parent = object.parent()) {
      PlaceFromAbove(*parent);
      PlaceChildren(*parent);
    } else {
      PlaceOnScreen(object, Screen::size());
    }
  }

  static void Begin(const Object* shown) {
    ++pass;
    subject = shown;
    World::Inst().top().box.size = Screen::size();
  }
};

void ArrangeAll() {
  BoxLayout::Begin(nullptr);
  Object& top = World::Inst().top();
  for (Object* object : top.children()) {
    if (!object->activeSelf() || object->is3DRoot) continue;
    BoxLayout::PlaceOnScreen(*object, top.box.size);
    BoxLayout::PlaceAllBelow(*object);
  }
}

void Arrange(Object& object) {
  BoxLayout::Begin(&object);
  BoxLayout::PlaceFromAbove(object);
  BoxLayout::PlaceAllBelow(object);
  BoxLayout::subject = nullptr;
}

void Arranger::PlaceChildren(int axis) { BoxLayout::PlaceByRule(object(), axis, false); }

void Arranger::Reposition() { Arrange(object()); }

void Arranger::OnCreate() { object().arranger = this; }

void Arranger::OnDestroy() {
  if (object().arranger == this) object().arranger = nullptr;
}

Arranger::Span Arranger::Room(int axis) const {
  return BoxLayout::Inset(BoxLayout::Whole(object().box, axis), object().box.padding, axis);
}

std::vector<Object*> Arranger::LinedUpChildren() const {
  std::vector<Object*> children = object().children();
  std::erase_if(children, [](Object* child) { return !BoxLayout::IsLinedUp(*child); });
  return children;
}

float Arranger::WantedSize(Object& child, int axis) { return BoxLayout::Wanted(child, axis).size; }

void Arranger::PlaceIn(Object& child, int axis, Span room) { BoxLayout::PlaceIn(child, axis, room); }

void Arranger::PlaceExactly(Object& child, int axis, Span span) { BoxLayout::PlaceExactly(child.box, axis, span); }

float Arranger::Along(Pivot pivot, int axis) { return BoxLayout::Along(pivot, axis); }
