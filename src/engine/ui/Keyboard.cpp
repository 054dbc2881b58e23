#include "engine/ui/Keyboard.h"

#include "engine/scene/FieldList.h"
#include "engine/scene/Registry.h"
#include "engine/services/Platform.h"
#include "engine/ui/Input.h"
#include "engine/ui/Label.h"
#include "engine/ui/TouchArea.h"

COMPONENT(Hotkey)
COMPONENT(ArrowKeys)

namespace {

/// Keys touch their controls with made-up fingers, whose numbers are higher than those of real ones. This is the first;
/// with it the arrow keys move a stick.
constexpr int kStickFinger = 100;
constexpr std::pair<std::string_view, Vec2> kArrows[] = {
    {"Left", {-1, 0}}, {"Right", {1, 0}}, {"Up", {0, 1}}, {"Down", {0, -1}}};

struct HeldKey {
  std::string name;
  /// None when the key has found nothing to touch.
  std::optional<int> finger = {};
  Vec2 place{0};
};

struct Keys : Singleton<Keys> {
  std::vector<HeldKey> held;
  /// The hotkeys and sticks of the scene, shown or not.
  std::vector<Ref<Component>> controls;
  /// The stick that has the arrow keys' finger.
  Ref<ArrowKeys> stick;
  bool isOnStick = false;
  Vec2 origin{0}, offset{0};
};

Keys& keys() { return Keys::Inst(); }

void Enlist(Component& control) {
  std::erase_if(keys().controls, [](const auto& one) { return !one; });
  keys().controls.push_back(&control);
}

template <class T>
std::vector<Ref<T>> Shown() {
  std::vector<Ref<T>> shown;
  for (const Ref<Component>& control : keys().controls) {
    if (Ref<T> one = control.As<T>(); one && one->isActiveAndEnabled()) shown.push_back(one);
  }
  return shown;
}

Vec2 CenterOf(const Object& object) { return object.ToWorld(Vec3(object.box.rect().center(), 0)); }

Vec2 DirectionOf(std::string_view key) {
  auto arrow = std::ranges::find(kArrows, key, [](const auto& one) { return one.first; });
  return arrow == std::end(kArrows) ? Vec2(0) : arrow->second;
}

bool IsArrow(const HeldKey& key) { return DirectionOf(key.name) != Vec2(0); }

/// Where a finger would reach that key's control; nowhere while it is hidden or covered.
std::optional<Vec2> PlaceOf(std::string_view key) {
  std::optional<Vec2> bare;
  for (const Ref<Hotkey>& hotkey : Shown<Hotkey>()) {
    if (hotkey->key != key) continue;
    Ref<TouchArea> control = hotkey->object().GetInParents<TouchArea>();
    Vec2 place = CenterOf(control ? control->object() : hotkey->object());
    Ref<Object> touched = Input::ObjectAt(place);
    if (control && touched.get() == &control->object()) return place;
    if (!control && !touched) bare = place;
  }
  return bare;
}

int FreeFinger() {
  int finger = kStickFinger + 1;
  while (FindIf(keys().held, [&](const HeldKey& key) { return key.finger == finger; })) ++finger;
  return finger;
}

/// Puts the key's finger down, if there is something to touch.
void PutFinger(HeldKey& key) {
  if (std::optional<Vec2> place = PlaceOf(key.name)) {
    key.finger = FreeFinger();
    Input::PointerDown(*key.finger, key.place = *place);
  }
}

void PushStick(ArrowKeys& stick, Vec2 by) {
  Keys& now = keys();
  if (!now.isOnStick) {
    now.origin = CenterOf(stick.center ? *stick.center : stick.object());
    if (Input::ObjectAt(now.origin)) return;
    now.isOnStick = true;
    now.stick = &stick;
    now.offset = stick.knob ? Vec2(stick.knob->localPosition) : Vec2(0);
    Input::PointerDown(kStickFinger, now.origin);
  }
  if (now.stick.get() != &stick) return;
  now.offset = glm::clamp(now.offset + by, -stick.reach, stick.reach);
  Input::PointerMove(kStickFinger, now.origin + now.offset);
}

}  // namespace

void Keyboard::KeyDown(std::string_view key) {
  if (Input::wantsText() || IsHeld(key)) return;
  HeldKey held{std::string(key)};
  if (IsArrow(held)) {
    for (const Ref<ArrowKeys>& stick : Shown<ArrowKeys>()) PushStick(*stick, DirectionOf(key) * stick->nudge);
  } else {
    PutFinger(held);
  }
  keys().held.push_back(held);
}

void Keyboard::KeyUp(std::string_view key) {
  Keys& now = keys();
  auto held = std::ranges::find(now.held, key, &HeldKey::name);
  if (held == now.held.end()) return;
  if (held->finger) Input::PointerUp(*held->finger, held->place);
  now.held.erase(held);
  if (std::ranges::none_of(now.held, IsArrow) && std::exchange(now.isOnStick, false)) {
    Input::PointerUp(kStickFinger, now.origin + now.offset);
  }
}

void Keyboard::ReleaseAll() {
  for (auto held = keys().held; const HeldKey& key : held) KeyUp(key.name);
}

bool Keyboard::IsHeld(std::string_view key) {
  return FindIf(keys().held, [&](const HeldKey& one) { return one.name == key; });
}

void Hotkey::Describe(Fields& f) { FIELDS(key, cap); }

void Hotkey::OnCreate() {
  Enlist(*this);
  if (cap) cap->SetText(key);
  if (Platform::Inst().isPhone()) object().SetActive(false);
}

void Hotkey::OnUpdate() {
  // A key that was pressed a moment before its control could be touched still counts.
  HeldKey* held = FindIf(keys().held, [&](const HeldKey& one) { return one.name == key; });
  if (held && !held->finger) PutFinger(*held);
}

void ArrowKeys::Describe(Fields& f) { FIELDS(center, knob, reach, nudge, speed, hint); }

void ArrowKeys::OnCreate() {
  Enlist(*this);
  if (hint) hint->SetActive(!Platform::Inst().isPhone());
}

void ArrowKeys::OnUpdate() {
  Vec2 direction{0};
  for (const HeldKey& key : keys().held) direction += DirectionOf(key.name);
  if (direction != Vec2(0)) PushStick(*this, direction * speed * Time::realDelta);
}
