/*
 * Drives the game as a user would: it finds objects by path, checks that a touch can reach them,
 * sends touches, wheel and keys, and reads the texts on show. Actions pass through `Input` or
 * `Keyboard` and then run a frame, so their effects are there when the call returns. `Reach` turns
 * a target into a screen point, which the gestures build on, and `fingers_` keeps the last
 * position of each finger for its release. Time moves only with the frames that are run here, by
 * `frameLength` each.
 */
#include "engine/Driver.h"

#include <thread>

#include "engine/Frame.h"
#include "engine/base/Date.h"
#include "engine/scene/World.h"
#include "engine/ui/Arrange.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Keyboard.h"
#include "engine/ui/Screen.h"
#include "engine/ui/TextInput.h"

namespace {

// Collects matches depth first, parents before their children. A step may lie at any depth below
// the one before, so "A/B" finds B anywhere under A. If an A lies inside another A, the same B is
// found twice.
void Gather(Object& from, std::span<const std::string_view> steps, std::vector<Ref<Object>>& found) {
  for (Object* child : from.children()) {
    std::string_view name = child->name;
    // Copies made at run time match by their plain name: "Card(Clone)" without its last 7
    // characters is "Card".
    if (name == steps[0] || (name.ends_with("(Clone)") && name.substr(0, name.size() - 7) == steps[0])) {
      steps.size() == 1 ? found.push_back(child) : Gather(*child, steps.subspan(1), found);
    }
    // Goes on with the same steps below a match too, since an object of that name may hold
    // another.
    Gather(*child, steps, found);
  }
}

Vec2 OnScreen(const Object& object, Vec2 local) { return object.ToWorld(Vec3(local, 0)); }

/// A point at which a touch would go to this object, to one inside it, or to the control that it is part of.
std::optional<Vec2> OpenPoint(Object& object) {
  Rect box = object.box.rect();
  Ref<TouchArea> control = object.GetInParents<TouchArea>();
  // The nearest touch area may be the object itself or a parent. Only in the first case does a hit
  // on a child count as second best.
  bool isControl = control && &control->object() == &object;
  std::optional<Vec2> onChild;
  // Tries 25 points, the centre first and the rims last, so that an object which is partly covered
  // or clipped can still be touched. The middle row is tried in full before the others.
  for (float y : {0.5f, 0.15f, 0.85f, 0.02f, 0.98f}) {
    for (float x : {0.5f, 0.15f, 0.85f, 0.02f, 0.98f}) {
      Vec2 point = OnScreen(object, box.min + box.size() * Vec2(x, y));
      Ref<Object> hit = Input::ObjectAt(point);
      if (!hit) continue;
      if (hit.get() == &object || (!isControl && hit->IsUnder(object))) return point;
      // For a plain object inside a control, such as a label on a button, the control takes the
      // touch. Such a point is kept, but the search goes on for a better one.
      bool isPart = !isControl && control && hit.get() == &control->object();
      if (!onChild && (isPart || hit->IsUnder(object))) onChild = point;
    }
  }
  return onChild;
}

}  // namespace

void Driver::Frames(int count) {
  for (int i = 0; i < count; ++i) {
    // The clock moves first, so that the frame already sees the new time.
    DateTime::MoveNow(TimeSpan::FromSeconds(frameLength));
    RunFrame(frameLength);
  }
}

void Driver::Wait(float seconds) { Frames(TruncToInt(std::ceil(seconds / frameLength - 1e-3f))); }

// The limit counts real time, not the game's, which suits work that goes on outside the frames.
// `done` is asked before the limit, so a condition that already holds returns true without running
// a frame.
bool Driver::WaitUntil(const std::function<bool()>& done, float seconds, std::chrono::microseconds pause) {
  for (double end = Time::real + seconds; !done(); Frames()) {
    if (Time::real >= end) return false;
    std::this_thread::sleep_for(pause);
  }
  return true;
}

void Driver::Resize(int width, int height) {
  Screen::SetPixelSize({width, height});
  Frames();
}

Ref<Object> Driver::Find(const Target& target) const {
  if (target.path.empty()) return target.object;
  std::vector<Ref<Object>> found;
  Gather(World::Inst().top(), SplitViews(target.path, '/'), found);
  // Hidden matches are dropped only if a visible one exists. A lone hidden object is still
  // returned, which lets `IsShown` say false and `Reach` say that it is hidden.
  if (std::ranges::any_of(found, &Object::activeInHierarchy))
    std::erase_if(found, [](auto& one) { return !one->activeInHierarchy(); });
  if (found.size() > 1) {
    // Positions must be up to date before touch points are tested. If none of the matches can be
    // touched, the first one found is returned.
    ArrangeAll();
    if (auto* open = FindIf(found, [](const Ref<Object>& one) { return OpenPoint(*one).has_value(); })) return *open;
  }
  return AtOrEmpty(found, 0);
}

Ref<Object> Driver::Require(const Target& target) const {
  Ref<Object> object = Find(target);
  if (!object) throw GameError(Format("There is no object '{0}'", target.path));
  return object;
}

bool Driver::IsShown(const Target& target) const {
  Ref<Object> object = Find(target);
  return object && object->activeInHierarchy();
}

std::string Driver::TextOf(const Target& target) const {
  Ref<Object> object = Require(target);
  if (Ref<TextInput> input = object->Get<TextInput>()) return input->value();
  auto labels = object->GetAllInChildren<Label>();
  auto* shown = FindIf(labels, [](const Ref<Label>& label) { return label->isActiveAndEnabled(); });
  if (!shown) throw GameError(Format("'{0}' shows no label", object->path()));
  return (*shown)->shownText();
}

bool Driver::Sees(std::string_view text) const {
  return std::ranges::any_of(World::Inst().top().GetAllInChildren<Label>(), [&](const Ref<Label>& label) {
    return label->isActiveAndEnabled() && HasText(label->shownText(), text);
  });
}

Rect Driver::RectOf(const Target& target) const {
  Ref<Object> object = Require(target);
  Arrange(*object);
  Vec2 a = OnScreen(*object, object->box.rect().min), b = OnScreen(*object, object->box.rect().max);
  // Sorted by axis, because a mirrored object has its smaller local corner on the larger side of
  // the screen.
  return {glm::min(a, b), glm::max(a, b)};
}

Vec2 Driver::Reach(const Target& target, bool mustListen) {
  Ref<Object> object = Require(target);
  if (!object->activeInHierarchy()) throw GameError(Format("'{0}' is hidden", object->path()));
  ArrangeAll();
  std::optional<Vec2> point = OpenPoint(*object);
  if (!point) {
    // Only explains the failure. An object that lies inside what was hit is not covered by it, so
    // that case gets the second message.
    Ref<Object> cover = Input::ObjectAt(RectOf(object).center());
    if (cover && !object->IsUnder(*cover))
      throw GameError(Format("'{0}' is covered by '{1}'", object->path(), cover->path()));
    throw GameError(Format("'{0}' is out of view, has no size or takes no touches", object->path()));
  }
  // Asks the object that receives the touch, which may be a parent or child of the target.
  if (mustListen && !Input::ObjectAt(*point)->Get<TouchArea>()->isListening()) {
    throw GameError(Format("'{0}' is disabled", object->path()));
  }
  return *point;
}

void Driver::PressAt(Vec2 position, int finger) {
  ArrangeAll();
  // Remembered by finger, so that `Release` lifts it where it last was.
  Input::PointerDown(finger, fingers_[finger] = position);
  Frames();
}

void Driver::MoveTo(Vec2 position, int finger) {
  Input::PointerMove(finger, fingers_[finger] = position);
  Frames();
}

void Driver::Press(const Target& target, int finger) { PressAt(Reach(target, false), finger); }

void Driver::Release(int finger) {
  Input::PointerUp(finger, fingers_[finger]);
  Frames();
}

void Driver::TapAt(Vec2 position) {
  PressAt(position);
  Release();
}

void Driver::Tap(const Target& target) { TapAt(Reach(target, true)); }

void Driver::LongPress(const Target& target) {
  PressAt(Reach(target, true));
  // The margin makes sure that the threshold is passed.
  Wait(TouchArea::longPressSeconds + 0.1f);
  Release();
}

void Driver::Slide(const Target& target, Vec2 by, float seconds) {
  Press(target);
  // The point that `Reach` chose, which need not be the centre.
  Vec2 start = fingers_[0];
  int steps = std::max(1, RoundToInt(seconds / frameLength));
  for (int step = 1; step <= steps; ++step) {
    // Computed from the start rather than added up, so the last step lands on `start + by` without
    // gathered rounding errors. Even a duration of 0 makes one step.
    MoveTo(start + by * (static_cast<float>(step) / static_cast<float>(steps)));
  }
}

void Driver::Drag(const Target& target, Vec2 by, float seconds) {
  Slide(target, by, seconds);
  // The finger rests before it lifts, whereas `Fling` lets go right after the last move.
  Wait(0.3f);
  Release();
}

void Driver::Fling(const Target& target, Vec2 by, float seconds) {
  Slide(target, by, seconds);
  Release();
}

void Driver::Wheel(const Target& target, float notches) {
  Input::Wheel(Reach(target, false), {0, notches});
  Frames();
}

void Driver::Type(std::string_view text) {
  if (!Input::wantsText()) throw GameError("No text input has the focus");
  Input::Type(text);
  Frames();
}

void Driver::Type(const Target& input, std::string_view text) {
  Tap(input);
  // Empties the field first, so that the text replaces the old one. With an empty text no typing
  // follows, and the clearing itself is the change; that is why it goes through `Set` and not the
  // quiet way.
  if (Ref<TextInput> focused = TextInput::focused()) text.empty() ? focused->Set("") : focused->SetQuietly("");
  Type(text);
}

void Driver::PressKey(Key key) {
  Input::PressKey(key);
  Frames();
}

void Driver::HoldKey(std::string_view key) {
  Keyboard::KeyDown(key);
  Frames();
}

void Driver::ReleaseKey(std::string_view key) {
  Keyboard::KeyUp(key);
  Frames();
}

void Driver::TapKey(std::string_view key) {
  HoldKey(key);
  ReleaseKey(key);
}

void Driver::LoseFocus() {
  // Touches are cancelled before the focus goes, and one frame runs without it. None runs after
  // its return, so the effects of that show from the next frame on.
  Input::CancelTouches();
  World::Inst().Focus(false);
  Frames();
  World::Inst().Focus(true);
}
