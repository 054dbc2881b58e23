#include "engine/ui/Input.h"

#include "engine/services/Platform.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Button.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Keyboard.h"
#include "engine/ui/TextInput.h"

namespace Input {
namespace {

struct Happening {
  enum class Kind { Down, Move, Up, Wheel, Key, Text };
  Kind kind;
  int id = 0;
  Vec2 position{0}, notches{0};
  std::string text = {};
};

/// A touch and what it has set going.
struct Gesture {
  Touch touch;
  double began = 0;
  /// The area that got the press, and must also get the release.
  Ref<TouchArea> area = {};
  std::vector<Ref<Component>> around = {};
  /// The listener that took the drag.
  Ref<Component> taker = {};
  bool mayClick = true, mayLongPress = true, isLongPress = false, isDragging = false, hasClicked = false;

  bool isOver() const { return touch.phase == TouchPhase::Ended; }
};

struct State : Singleton<State> {
  std::deque<Happening> queue;
  /// Entries are only removed at the start of a frame, because a handler may cancel the touch that it handles.
  std::deque<Gesture> gestures;
  std::vector<Touch> touches;
  std::vector<Key> keys;
  std::vector<Callback<>> backGrabs;
  const Touch* current = nullptr;
  Ref<Object> under;
  Ref<TouchArea> hovered;
  struct {
    Ref<TouchArea> area;
    Vec2 position{0};
    double time = -1;
  } lastClick;
};

State& state() { return State::Inst(); }

class CurrentTouch {
 public:
  explicit CurrentTouch(const Touch& touch) : outer_(std::exchange(state().current, &touch)) {}
  ~CurrentTouch() { state().current = outer_; }

 private:
  const Touch* outer_;
};

std::vector<Ref<Component>> Listeners(Ref<Object> object, bool alsoAbove) {
  std::vector<Ref<Component>> found;
  for (; object; object = alsoAbove ? object->parent() : nullptr) {
    for (const auto& component : object->components()) {
      if (component->enabled() && dynamic_cast<TouchListener*>(component.get())) found.push_back(component.get());
    }
  }
  return found;
}

using Call = std::function<void(TouchListener&)>;

void Tell(const Ref<Component>& component, const Call& call) {
  if (component) Guarded("a touch", [&] { call(dynamic_cast<TouchListener&>(*component)); });
}

void Raise(const Ref<TouchArea>& area, Event TouchArea::* event) {
  if (area && event) ((*area).*event).Raise(area->object());
}

/// Notifies the listeners on the area's object, and then raises the area's event, if one is given.
void Tell(const Ref<TouchArea>& area, Event TouchArea::* event, const Call& call) {
  if (!area) return;
  for (const auto& listener : Listeners(area->object(), false)) Tell(listener, call);
  Raise(area, event);
}

Ref<TouchArea> ListeningArea(const Ref<Object>& object) {
  Ref<TouchArea> area = object ? object->Get<TouchArea>() : nullptr;
  return area && area->isListening() ? area : nullptr;
}

/// True if the user meant to tap a control that has just disappeared, for instance with the second half of a double
/// tap.
bool IsForWhatWasThere(Vec2 position) {
  constexpr float kSamePlace = 50;
  const auto& last = state().lastClick;
  bool isGone = !last.area || !last.area->isActiveAndEnabled();
  return isGone && Time::real - last.time < reactionTime && glm::distance(position, last.position) < kSamePlace;
}

Gesture* Ongoing(int id) {
  return FindIf(state().gestures, [&](const Gesture& one) { return one.touch.id == id && !one.isOver(); });
}

void Hover(Ref<TouchArea> area) {
  if (area == state().hovered) return;
  Tell(std::exchange(state().hovered, area), &TouchArea::onHoverEnd, [](auto& one) { one.OnHover(false); });
  Tell(area, &TouchArea::onHoverStart, [](auto& one) { one.OnHover(true); });
}

void CancelClick(Gesture& gesture) {
  if (std::exchange(gesture.mayClick, false)) Tell(gesture.area, nullptr, [](auto& one) { one.OnClickCancelled(); });
}

void EndLongPress(Gesture& gesture) {
  gesture.mayLongPress = false;
  if (std::exchange(gesture.isLongPress, false)) Raise(gesture.area, &TouchArea::onLongPressEnd);
}

/// Notifies the pressed object and the listener that took the drag. A listener that is on the pressed object is told
/// only once.
void TellOfDrag(Gesture& gesture, Event TouchArea::* event, const Call& call) {
  if (gesture.taker && !(gesture.area && &gesture.taker->object() == &gesture.area->object()))
    Tell(gesture.taker, call);
  Tell(gesture.area, event, call);
}

void Click(const Ref<TouchArea>& area) {
  // Listeners come first: if one of them is a toggle, the button's handlers find it already flipped.
  Tell(area, nullptr, [](auto& one) { one.OnClick(); });
  if (Ref<Button> button = area ? area->object().Get<Button>() : nullptr) button->onClick.Raise(button->object());
  Raise(area, &TouchArea::onClick);
}

/// True if what the touch went down on is now covered, for instance by a box that another finger has opened.
bool IsCovered(const Touch& touch) {
  Ref<Object> front = ObjectAt(touch.position - touch.totalDelta);
  if (front == touch.pressed) return false;
  for (const auto& placed : DrawOrder()) {
    if (placed.object == front) return false;
    if (placed.object == touch.pressed) return static_cast<bool>(front);
  }
  return false;
}

void End(Gesture& gesture, bool lifted) {
  Touch& touch = gesture.touch;
  CurrentTouch current(touch);
  touch.phase = TouchPhase::Ended;
  bool clicks = lifted && gesture.mayClick &&
                (gesture.isDragging ? ObjectAt(touch.position) == touch.pressed : !IsCovered(touch));
  EndLongPress(gesture);
  if (gesture.isDragging) TellOfDrag(gesture, &TouchArea::onDragEnd, [](auto& one) { one.OnDragEnd(); });
  for (const auto& listener : gesture.around) Tell(listener, [](auto& one) { one.OnPressInside(false); });
  Tell(gesture.area, &TouchArea::onRelease, [](auto& one) { one.OnPress(false); });
  if (!clicks || !gesture.area || !gesture.area->isListening()) return;
  gesture.hasClicked = true;
  state().lastClick = {gesture.area, touch.position, Time::real};
  Click(gesture.area);
}

void Begin(int id, Vec2 position) {
  if (Gesture* lost = Ongoing(id)) End(*lost, false);
  Hover({});
  Ref<Object> object = state().under = ObjectAt(position);
  bool isHeld = FindIf(state().gestures, [&](auto& one) { return !one.isOver() && one.touch.pressed == object; });
  Gesture& gesture = state().gestures.emplace_back(Gesture{{.id = id, .position = position, .pressed = object}});
  gesture.began = Time::real;
  if (auto input = TextInput::focused(); input && &input->object() != object.get()) input->SetFocus(false);
  if (isHeld) return;

  CurrentTouch current(gesture.touch);
  gesture.around = Listeners(object, true);
  bool isSwallowed = false;
  for (const auto& listener : gesture.around)
    Tell(listener, [&](auto& one) { isSwallowed |= one.OnPressInside(true); });
  if (isSwallowed || gesture.isOver() || IsForWhatWasThere(position)) return;
  gesture.area = ListeningArea(object);
  Tell(gesture.area, &TouchArea::onPress, [](auto& one) { one.OnPress(true); });
}

void BeginDrag(Gesture& gesture) {
  gesture.isDragging = true;
  if (!gesture.area || !gesture.area->keepsDrag) {
    for (const auto& listener : gesture.around) {
      Tell(listener, [&](auto& one) {
        if (!gesture.taker && one.TakesDrag(gesture.touch.totalDelta)) gesture.taker = listener;
      });
    }
  }
  if (gesture.taker) {
    gesture.touch.dragged = gesture.taker->object();
    CancelClick(gesture);
    EndLongPress(gesture);
  }
  TellOfDrag(gesture, &TouchArea::onDragStart, [](auto& one) { one.OnDragStart(); });
}

void Move(Gesture& gesture, Vec2 position) {
  Touch& touch = gesture.touch;
  Vec2 step = position - std::exchange(touch.position, position);
  if (step == Vec2(0)) return;
  CurrentTouch current(touch);
  if (touch.phase == TouchPhase::Stationary) touch.phase = TouchPhase::Moved;
  touch.totalDelta += step;
  float distance = glm::length(touch.totalDelta);
  Vec2 earlier = std::exchange(touch.delta, step);
  if (!gesture.isDragging && distance > TouchArea::dragThreshold) BeginDrag(gesture);
  if (gesture.isDragging && !gesture.isOver()) {
    TellOfDrag(gesture, &TouchArea::onDrag, [&](auto& one) { one.OnDrag(step); });
  }
  touch.delta += earlier;
  if (distance > TouchArea::longPressSlack) EndLongPress(gesture);
}

void CheckLongPress(Gesture& gesture) {
  if (!gesture.mayLongPress || Time::real - gesture.began < TouchArea::longPressSeconds) return;
  gesture.mayLongPress = false;
  if (!gesture.area || !gesture.area->isListening() || gesture.area->onLongPress.empty()) return;
  CurrentTouch current(gesture.touch);
  gesture.isLongPress = true;
  CancelClick(gesture);
  Raise(gesture.area, &TouchArea::onLongPress);
}

void HandleKey(Key key) {
  Ref<TextInput> input = TextInput::focused();
  std::erase_if(state().backGrabs, [](const auto& grab) { return !grab; });
  if (key == Key::Back && !state().backGrabs.empty()) {
    state().backGrabs.back()();
  } else if (!input) {
    state().keys.push_back(key);
  } else if (key == Key::Paste) {
    input->Insert(Platform::Inst().clipboard());
  } else {
    input->HandleKey(key);
  }
}

void Handle(const Happening& happening) {
  using Kind = Happening::Kind;
  Gesture* gesture = Ongoing(happening.id);
  switch (happening.kind) {
    case Kind::Down:
      return Begin(happening.id, happening.position);
    case Kind::Move:
      state().under = ObjectAt(happening.position);
      return gesture ? Move(*gesture, happening.position) : Hover(ListeningArea(state().under));
    case Kind::Up:
      // A finger whose touch was cancelled counts as hovering until it lifts.
      if (!gesture) return Hover({});
      Move(*gesture, happening.position);
      if (!gesture->isOver()) End(*gesture, true);
      return;
    case Kind::Wheel: {
      bool isTaken = false;
      for (const auto& listener : Listeners(ObjectAt(happening.position), true)) {
        Tell(listener, [&](auto& one) { isTaken = isTaken || one.OnWheel(happening.notches); });
      }
      return;
    }
    case Kind::Key:
      return HandleKey(static_cast<Key>(happening.id));
    case Kind::Text:
      if (Ref<TextInput> input = TextInput::focused()) input->Insert(happening.text);
  }
}

/// Whether an event has to wait for the next frame. `touches` must show each touch as `Began` for at least one frame,
/// and whatever may press or click must find the screen as the last click has left it. But a finger that lifts without
/// a click holds nothing up: it may be the thumb that aimed, while the other one swings or pitches.
bool MustWait(const Happening& happening) {
  using Kind = Happening::Kind;
  if (happening.kind != Kind::Down && happening.kind != Kind::Up) return false;
  const Gesture* gesture = Ongoing(happening.id);
  return (gesture && gesture->touch.phase == TouchPhase::Began) ||
         std::ranges::any_of(state().gestures, &Gesture::hasClicked);
}

}  // namespace

void PointerDown(int id, Vec2 position) { state().queue.push_back({Happening::Kind::Down, id, position}); }

void PointerMove(int id, Vec2 position) {
  auto& queue = state().queue;
  // A fast mouse reports many times a frame; each report would cost a hit test.
  if (!queue.empty() && queue.back().kind == Happening::Kind::Move && queue.back().id == id) queue.pop_back();
  queue.push_back({Happening::Kind::Move, id, position});
}

void PointerUp(int id, Vec2 position) { state().queue.push_back({Happening::Kind::Up, id, position}); }

void Wheel(Vec2 position, Vec2 notches) { state().queue.push_back({Happening::Kind::Wheel, 0, position, notches}); }

void PressKey(Key key) { state().queue.push_back({Happening::Kind::Key, ToInt(key)}); }

void Type(std::string_view text) {
  state().queue.push_back({.kind = Happening::Kind::Text, .text = std::string(text)});
}

void Dispatch() {
  State& now = state();
  now.keys.clear();
  std::erase_if(now.gestures, std::mem_fn(&Gesture::isOver));
  for (Gesture& gesture : now.gestures) {
    // The length of a touch's first frame is how long the frame before it took.
    if (gesture.touch.phase == TouchPhase::Began) gesture.began = Time::real;
    gesture.touch.phase = TouchPhase::Stationary;
    gesture.touch.delta = Vec2(0);
  }
  while (!now.queue.empty() && !MustWait(now.queue.front())) {
    Happening next = std::move(now.queue.front());
    now.queue.pop_front();
    Guarded("input", [&] { Handle(next); });
  }
  now.touches.clear();
  for (Gesture& gesture : now.gestures) {
    CheckLongPress(gesture);
    now.touches.push_back(gesture.touch);
  }
}

const std::vector<Touch>& touches() { return state().touches; }

const Touch* currentTouch() { return state().current; }

void GrabBackKey(Callback<> onBack) { state().backGrabs.push_back(std::move(onBack)); }

bool WasPressed(Key key) { return Contains(state().keys, key); }

bool IsOverUI() {
  if (state().current) return static_cast<bool>(state().current->pressed);
  if (state().gestures.empty()) return static_cast<bool>(state().hovered);
  return FindIf(state().gestures, [](const Gesture& one) { return static_cast<bool>(one.touch.pressed); });
}

Ref<Object> ObjectAt(Vec2 position) {
  const auto& order = DrawOrder();
  for (auto placed = order.rbegin(); placed != order.rend(); ++placed) {
    if (!placed->clip.Contains(position)) continue;
    glm::mat2 turn(placed->toScreen[0], placed->toScreen[1]);
    if (glm::determinant(turn) == 0) continue;
    Ref<TouchArea> area = placed->object->Get<TouchArea>();
    if (!area || !area->enabled()) continue;
    Rect box = placed->object->box.rect();
    Rect reached{box.min - area->reach, box.max + area->reach};
    if (reached.Contains(glm::inverse(turn) * (position - placed->toScreen[2]))) return placed->object;
  }
  return {};
}

Ref<Object> hoveredObject() { return state().under; }

bool wantsText() { return static_cast<bool>(TextInput::focused()); }

void CancelTouches() {
  Keyboard::ReleaseAll();
  for (Gesture& gesture : state().gestures) {
    if (!gesture.isOver()) End(gesture, false);
  }
  Hover({});
}

void Reset() {
  CancelTouches();
  if (Ref<TextInput> input = TextInput::focused()) input->SetFocus(false);
  State& now = state();
  now.queue.clear();
  now.gestures.clear();
  now.touches.clear();
  now.keys.clear();
  now.under = nullptr;
}

}  // namespace Input
