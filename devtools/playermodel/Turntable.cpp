/*
 * Places a player in a stadium scene and turns mouse input into movements of the model, the light
 * and the camera. `Open` fills `park`, `light` and `viewer`, on which the resets and input
 * handlers rely. The handlers call `onMove` before they change anything.
 */
#include "devtools/playermodel/Turntable.h"

#include "cards/tables/PlayerTBL.h"
#include "engine/draw/SceneCamera.h"
#include "engine/ui/Keyboard.h"
#include "engine/ui/Mouse.h"
#include "league/tables/TeamListTBL.h"
#include "ui/screens/UIResc.h"

COMPONENT(Turntable)

namespace {

constexpr Vec3 kStand{0, 0, 8}, vCamPos{0.5f, 1.1f, 3.5f};

}  // namespace

Ref<Turntable> Turntable::Open(const Ref<Object>& parent) {
  Ref<Turntable> table = Instantiate(UIResc("Tools/Turntable").GetObject(), parent)->GetInChildren<Turntable>();
  ToolPark& park = table->park.emplace();
  park.Load(0);
  table->light = park.world->Find("Directional Light");
  // Kept before any drag can turn the light, so that `ResetCamPos` can restore it.
  table->vLightC = table->light->localAngles();
  table->viewer = Object::Create("Player", park.world)->Add<PlayerViewer>();
  const PlayerData& first = PlayerTBL::Rows().front();
  table->viewer->Initialize(first.playerID, TeamListTBL::GetData(first.teamID)->homeUniform());
  table->ResetView();
  return table;
}

void Turntable::ResetView() {
  ResetCamPos();
  ResetModelRotation();
}

void Turntable::ResetModelRotation() {
  viewer->object().localPosition = kStand;
  viewer->object().SetLocalAngles({0, 180, 0});
}

void Turntable::ResetCamPos() {
  park->gameCamera->object().localPosition = vCamPos;
  park->gameCamera->object().SetLocalAngles(Vec3(0));
  park->gameCamera->fieldOfView = 34;
  light->SetLocalAngles(vLightC);
}

// A drag of 100 units turns the model by 50 degrees about its vertical axis, or the light about
// two axes.
void Turntable::OnDrag(Vec2 delta) {
  onMove();
  constexpr float kDegrees = 0.5f;
  if (Keyboard::IsHeld("Left Ctrl")) return light->SetLocalAngles(light->localAngles() + Vec3(delta * kDegrees, 0));
  Object& model = viewer->object();
  model.SetLocalAngles(model.localAngles() - Vec3(0, delta.x * kDegrees, 0));
}

void Turntable::OnUpdate() {
  constexpr float kMetres = 0.01f;
  // The position is stored even while the button is up; otherwise the camera would jump by the
  // whole way the mouse had moved since the last press.
  Vec2 delta = Mouse::position - std::exchange(vStartC, Mouse::position);
  if (!Mouse::isRightHeld) return;
  onMove();
  park->gameCamera->object().localPosition -= Vec3(delta * kMetres, 0);
}

bool Turntable::OnWheel(Vec2 notches) {
  onMove();
  // One notch up narrows the view from 34 to 32 degrees; the limits are 4 and 90.
  park->gameCamera->fieldOfView = std::clamp(park->gameCamera->fieldOfView - 2 * notches.y, 4.f, 90.f);
  return true;
}
